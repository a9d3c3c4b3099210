import { StyleSheet, View } from 'react-native';
import type { RoomInfo } from '@/api/rooms/records';
import { useStartPlay, type GameRoomHandle } from '@/features/rooms/platformer';
import { i18n } from '@/i18n';
import { LongButton, Text, ThemeColors } from '@/ui';
import { raceRequests } from './raceRequests';

interface WaitingPanelProps {
  room: RoomInfo;
  gameRoom: GameRoomHandle;
  isHost: boolean;
}

/** Before a race: how many players are still missing, and the host's start button. */
export function WaitingPanel({ room, gameRoom, isHost }: WaitingPanelProps) {
  const { startMemberCount = 0, memberCount = 0 } = room;
  const { isReady, isBusy, start } = useStartPlay({ room, gameRoom, requests: raceRequests });
  const text = isReady
    ? i18n.t(isHost ? 'ClickStartButton' : 'AwaitingHostToStart')
    : i18n.t('GamePlayNotEnoughPlayers', { startMemberCount, memberCount });
  return (
    <View style={styles.panel} pointerEvents="box-none">
      {startMemberCount > 0 && (
        <Text style={styles.label} aria-live="polite">
          {text}
        </Text>
      )}
      {isHost && (
        <LongButton
          text={i18n.t('Start')}
          active={isReady}
          isBusy={isBusy}
          onPress={start}
          containerStyle={styles.start}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 14, paddingHorizontal: 16 },
  label: {
    paddingHorizontal: 18,
    paddingVertical: 10,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: 'rgba(30, 14, 70, 0.78)',
    color: ThemeColors.white,
    fontSize: 15,
    textAlign: 'center',
  },
  start: { width: 200 },
});
