import { ShopAPI } from '@/api/shop';
import type { UserRedeemInfo } from '@/api/users/records';
import { i18n } from '@/i18n';
import { useBusy } from '@/ui';
import { PillButton } from '@/ui/page';
import { reportRedeem } from './reportRedeem';
import { WaitingCard } from './WaitingCard';

interface RewardItemProps {
  rewardItem: UserRedeemInfo;
  onReceived: () => void;
}

/** A present from the game. */
export function RewardItem({ rewardItem: { id, redeemItem }, onReceived }: RewardItemProps) {
  const [isBusy, run] = useBusy();
  const receive = () =>
    run(async () => {
      const { statusCode } = await ShopAPI.receiveReward({ userRedeemId: id });
      if (statusCode >= 300) throw new Error(`refused with ${statusCode}`);
      reportRedeem(redeemItem);
      onReceived();
    });
  return (
    <WaitingCard
      imagePath={redeemItem.imagePath}
      isRound={redeemItem.type === 'avatar'}
      head={redeemItem.redeemType.name}
      text={i18n.t('RewardItemArrive', { itemName: redeemItem.name })}
    >
      <PillButton text={i18n.t('Receive')} isBusy={isBusy} onPress={() => void receive()} />
    </WaitingCard>
  );
}
