import { StyleSheet } from 'react-native';
import { accepted } from '@/api/accepted';
import { IMAGE_CDN_URL } from '@/api/config';
import { QuizAPI } from '@/api/quiz';
import { roomDocuments } from '@/api/rooms';
import { roomPaths, type RoomAction } from '@/api/rooms/protocol';
import type { RoomInfo } from '@/api/rooms/records';
import { i18n } from '@/i18n';
import { BusyOverlay, MotionView, Picture, PressableOpacity, useBusy } from '@/ui';
import { START } from './layout';

interface StartButtonProps {
  room: RoomInfo;
  /** Asks the back end what has become of the room. */
  look: () => Promise<void>;
}

/** The host begins when enough players have come. */
export function StartButton({ room, look }: StartButtonProps) {
  const { id: roomId, hostUid: uid, memberCount = 0, startMemberCount = 0 } = room;
  const isReady = startMemberCount > 0 && memberCount >= startMemberCount;
  const [isBusy, run] = useBusy();
  const start = () =>
    run(async () => {
      const { play } = await accepted(QuizAPI.createQuiz({ roomId }));
      const action: RoomAction = { type: 'playStart', playId: play?.id ?? 0, uid };
      // The others also find out by themselves, a little later.
      roomDocuments.add(roomPaths.actions(roomId), [action]).catch(() => undefined);
      await look();
    });
  const button = (
    <PressableOpacity
      activeOpacity={0.85}
      disabled={!isReady || isBusy}
      aria-busy={isBusy}
      aria-label={i18n.t('LabelQuizStart')}
      onPress={start}
    >
      <Picture source={isReady ? READY : TOO_FEW} size={START.width} style={styles.picture} />
    </PressableOpacity>
  );
  return (
    <>
      <MotionView frames={pop} duration={350} easing="springy" play={isReady}>
        {button}
      </MotionView>
      <BusyOverlay isVisible={isBusy} />
    </>
  );
}

const READY = `${IMAGE_CDN_URL}/quiz/v6/GameStart-min.png`;
const TOO_FEW = `${IMAGE_CDN_URL}/quiz/v6/GameStart02-min.png`;

const pop = [{ scale: 0.8 }, {}];

const styles = StyleSheet.create({ picture: { width: START.width, height: START.height } });
