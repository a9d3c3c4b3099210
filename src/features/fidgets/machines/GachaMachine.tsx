import { useRoute, type RouteProp } from '@react-navigation/native';
import { KujiAPI } from '@/api/kuji';
import type { SummerGatchaPrize } from '@/api/kuji/records';
import { i18n } from '@/i18n';
import { trackEvent, useAuth, type MainParams } from '@/session';
import { WINDOW_HEIGHT } from '@/ui';
import { getCoinInfo } from './coins';
import { machineOf, themedLooks } from './machineLooks';
import { NoMachine } from './NoMachine';
import { CapsuleMachine } from './play/CapsuleMachine';
import type { MachineCoin } from './play/CoinCards';
import { prizeOf } from './play/prizeOf';

/** One machine of the capsule beach: a wave coin or, for better luck, a golden one. */
export function GachaMachine() {
  const kujiInfo = useRoute<RouteProp<MainParams, 'GatchaMachine'>>().params?.kujiInfo;
  const regionCode = useAuth((state) => state.regionCode);
  const machine = machineOf(kujiInfo?.id ?? 0, regionCode);
  const [wave, golden] = kujiInfo?.kujiCostItems ?? [];
  if (!machine || !wave || !golden) return <NoMachine />;

  const buy = async (coin: MachineCoin, requestKey: string) => {
    const isOptional = coin.id === golden.item.id;
    const play = { gatchaType: machine.gatchaType, isOptional };
    const prize = prizeOf(await KujiAPI.drawSummerGatcha(play, requestKey));
    reportPrize(prize, isOptional, regionCode);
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
const EARNED = { pop: ['Earn_Pop', 'Pop'], cube: ['Earn_Cube', 'Cube'] } as const;

function reportPrize(
  { type, name, amount, itemId }: SummerGatchaPrize,
  isGolden: boolean,
  regionCode: string,
) {
  const [earned, label] =
    type === 'pop' || type === 'cube'
      ? EARNED[type]
      : (['Earn_Item', type === 'item' ? name || 'Item' : undefined] as const);
  trackEvent(isGolden ? 'Spend_Gold_Coin' : 'Spend_Wave_Coin', ACTION, label, amount);
  if (!label) return;
  trackEvent(earned, ACTION, undefined, amount, type === 'item' ? { itemId } : undefined);
  const { NORMAL_COIN, GOLDEN_COIN, CRASHED_COIN } = getCoinInfo(regionCode);
  if (itemId === NORMAL_COIN.id) trackEvent('Get_Wave_Coin', ACTION, undefined, amount);
  else if (itemId === GOLDEN_COIN.id) trackEvent('Get_Gold_Coin', ACTION, undefined, amount);
  else if (itemId === CRASHED_COIN.id) trackEvent('Get_Broken_Coin', ACTION, undefined, amount);
}
