import { StyleSheet, View } from 'react-native';
import { DoorStatus, getDoorStatus } from '@/api/adventCalendars';
import { CornerCross, SCREEN_WIDTH, Text, ThemeColors } from '@/ui';
import { AlreadyRewardedModalView } from './AlreadyRewardedModalView';
import { CanRewardModalView } from './CanRewardModalView';
import type { DoorModalProps } from './DoorModalProps';
import { titleOfDay } from './titleOfDay';

/** The card of a door: shows the gift that the player got from it, or the gifts that may be behind it. */
export function AdventCalendarDayModal(props: DoorModalProps) {
  const { adventCalendarDay, closeAdventCalendarDayModal } = props;
  const status = getDoorStatus(adventCalendarDay);
  return (
    <View style={styles.card}>
      <CornerCross onPress={closeAdventCalendarDayModal} />
      <Text role="heading" style={styles.title}>
        {titleOfDay(adventCalendarDay.day)}
      </Text>
      {(status === DoorStatus.CanRewarded || status === DoorStatus.NotRewarded) && (
        <CanRewardModalView {...props} />
      )}
      {status === DoorStatus.AlreadyRewarded && (
        <AlreadyRewardedModalView
          taken={adventCalendarDay.userAdventCalendarReward}
          closeAdventCalendarDayModal={closeAdventCalendarDayModal}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: SCREEN_WIDTH * 0.9,
    paddingTop: 20,
    borderRadius: 20,
    backgroundColor: ThemeColors.white,
  },
  title: { fontSize: 16, fontWeight: 'bold', textAlign: 'center' },
});
