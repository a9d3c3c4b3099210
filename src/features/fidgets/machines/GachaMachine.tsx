import { useRoute, type RouteProp } from '@react-navigation/native';
import { KujiAPI } from '@/api/kuji';
import type { SummerGatchaPrize } from '@/api/kuji/records';
import type { GoodsKind } from '@/api/records';
import { i18n } from '@/i18n';
import { trackPrize, trackEvent, useAuth, WAVE_COINS, type MainParams } from '@/session';
import { WINDOW_HEIGHT } from '@/ui';
import { machineOf, themedLooks } from './machineLooks';
import { NoMachine } from './NoMachine';
import { CapsuleMachine } from './play/CapsuleMachine';
import type { MachineCoin } from './play/CoinCards';
import { prizeOf } from './play/prizeOf';

/** One machine of the capsule beach. It takes a wave coin or, for better luck, a golden one. */
export function GachaMachine() {
  const kujiInfo = useRoute<RouteProp<MainParams, 'GatchaMachine'>>().params?.kujiInfo;
  const regionCode = useAuth((state) => state.regionCode);
  const machine = machineOf(kujiInfo?.id ?? 0, regionCode);
  const [wave, golden] = kujiInfo?.kujiCostItems ?? [];
  if (!machine || !wave || !golden) return <NoMachine />;

  const buy = async (coin: MachineCoin, requestKey: string) => {
    // `isOptional` tells the back end to take the golden coin.
    const isOptional = coin.id === golden.item.id;
    const play = { gatchaType: machine.gatchaType, isOptional };
    const prize = prizeOf(await KujiAPI.drawSummerGatcha(play, requestKey));
    reportCapsule(prize, isOptional);
    return prize;
  };
  return (
    <CapsuleMachine
      looks={themedLooks(machine.type, regionCode)}
      machineType={machine.type}
      capsuleCount={16}
      containerSize={0.385 * WINDOW_HEIGHT}
      capsuleSize={0.095 * WINDOW_HEIGHT}
      coins={[wave.item, golden.item]}
      price={1}
      insertText={i18n.t('summerGachaGuideText')}
      missingText={i18n.t('noCoinSummerGachaGuideText')}
      dropSound="sound/reward_show_gatcha"
      buy={buy}
    />
  );
}

const ACTION = 'Summer_Gacha';

function reportCapsule(prize: SummerGatchaPrize, isGolden: boolean) {
  const { type, name, amount, itemId } = prize;
  const labels: Partial<Record<GoodsKind, string>> = { pop: 'Pop', cube: 'Cube', item: name || 'Item' };
  trackEvent(isGolden ? 'Spend_Gold_Coin' : 'Spend_Wave_Coin', ACTION, labels[type], amount);
  if (type === 'item') trackEvent('Earn_Item', ACTION, undefined, amount, { itemId });
  trackPrize(prize, { action: ACTION, trackedItems: [...WAVE_COINS, 'Get_Gold_Coin'] });
}
