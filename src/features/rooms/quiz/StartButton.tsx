import { IMAGE_CDN_URL } from '@/api/config';
import type { RoomInfo } from '@/api/rooms/records';
import { useStartPlay, type GameRoomHandle } from '@/features/rooms/platformer';
import { i18n } from '@/i18n';
import { BusyOverlay, MotionView, PictureButton } from '@/ui';
import { START_BUTTON } from './layout';
import { quizRequests } from './quizRequests';

interface StartButtonProps {
  room: RoomInfo;
  gameRoom: GameRoomHandle;
}

/** The host's button that starts the quiz; it can be pressed when enough players have come. */
export function StartButton({ room, gameRoom }: StartButtonProps) {
  const { isReady, isBusy, start } = useStartPlay({ room, gameRoom, requests: quizRequests });
  const button = (
    <PictureButton
      picture={isReady ? READY : TOO_FEW}
      isPreloaded
      label={i18n.t('LabelQuizStart')}
      size={SIZE}
      disabled={!isReady || isBusy}
      aria-busy={isBusy}
      onPress={start}
    />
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

const SIZE = { width: START_BUTTON.width, height: START_BUTTON.height };
const READY = `${IMAGE_CDN_URL}/quiz/v6/GameStart-min.png`;
const TOO_FEW = `${IMAGE_CDN_URL}/quiz/v6/GameStart02-min.png`;

const pop = [{ scale: 0.8 }, {}];
