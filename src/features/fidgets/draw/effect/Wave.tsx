import { MotionView, Picture, SCREEN_WIDTH } from '@/ui';
import { slidesLeft, SLIDE_MS, WAVE_PICTURE_SIZE, wavePlaces } from './summerWave';

/** How far each wave slides: far enough for the second one, which begins in the middle, to leave the screen. */
const DISTANCE = SCREEN_WIDTH * 1.2;
const leaveBy = (distance: number) => [{}, { x: distance }];
const toTheLeft = leaveBy(-DISTANCE);
const toTheRight = leaveBy(DISTANCE);

/** One of the waves that cover the box with the new fidget, and then slide away. */
export function Wave({ idx, imagePath }: { idx: number; imagePath: string | undefined }) {
  const place = wavePlaces[idx];
  if (!place) return null;
  const { delay, tilt, zIndex = 0, ...box } = place;
  const goesLeft = slidesLeft(idx);
  return (
    <MotionView
      frames={goesLeft ? toTheLeft : toTheRight}
      duration={SLIDE_MS}
      delay={delay}
      style={{ position: 'absolute', zIndex, ...box }}
    >
      <Picture
        source={imagePath}
        size={WAVE_PICTURE_SIZE}
        style={{
          width: '100%',
          height: '100%',
          transform: [{ scaleX: goesLeft ? 1 : -1 }, { rotate: tilt }],
        }}
      />
    </MotionView>
  );
}
