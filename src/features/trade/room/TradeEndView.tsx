import { StyleSheet } from 'react-native';
import type { TradeRoomState } from '@/api/trades/protocol';
import { TradeStatus } from '@/api/trades/records';
import { i18n } from '@/i18n';
import { getUserInfo, getUserItemCounts, resetToTabs, useAuth } from '@/session';
import { LongButton, Overlay, SCREEN_WIDTH, Text, ThemeColors } from '@/ui';
import { OtherUserProfile } from '@/ui/players';

type TradeEndViewProps = Pick<
  TradeRoomState,
  'tradeStatus' | 'roomType' | 'tradeInfo' | 'enemy' | 'myCancel' | 'enemyCancel'
>;

/** How the trade ended, and the way home. */
export function TradeEndView({ tradeStatus, enemy, myCancel, enemyCancel }: TradeEndViewProps) {
  const name = useAuth((state) => state.userInfo.username);
  const isDone = tradeStatus === TradeStatus.Completed;
  const leave = () => {
    void getUserInfo();
    void getUserItemCounts();
    resetToTabs();
  };
  return (
    <Overlay isVisible overlayStyle={styles.box} label={i18n.t(isDone ? 'TradeAccept' : 'TradeEnd')}>
      <Text role="heading" style={[styles.title, isDone && styles.done]}>
        {i18n.t(isDone ? 'TradeAccept' : 'TradeEnd')}
      </Text>
      <OtherUserProfile otherUserInfo={enemy} />
      {isDone && <Text>{i18n.t('SuccessTrade')}</Text>}
      {enemyCancel && <Text>{i18n.t('EnemyRejectTrade')}</Text>}
      {myCancel && <Text>{i18n.t('MyRejectTrade', { name })}</Text>}
      <LongButton text={i18n.t('Confirmed')} onPress={leave} containerStyle={styles.button} />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  box: { width: SCREEN_WIDTH * 0.85, padding: 20, gap: 14, alignItems: 'center' },
  title: { fontSize: 20, fontWeight: 'bold' },
  done: { color: ThemeColors.green },
  button: { width: '100%' },
});
