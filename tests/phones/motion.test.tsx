import { expect, it } from '@jest/globals';
import { act, render, screen } from '@testing-library/react-native/pure';
import { getAnimatedStyle } from 'react-native-reanimated';
import { MotionView } from '@/platform/motion';

const frame = () => act(() => new Promise<void>((resolve) => void setTimeout(resolve, 50)));

it('stopping an animation midway resets the opacity and rotation of its view', async () => {
  const motion = (play: boolean) => (
    <MotionView testID="view" frames={[{ rotation: 90, opacity: 0 }, {}]} duration={60_000} play={play} />
  );
  render(motion(true));
  await frame();
  screen.rerender(motion(false));
  await frame();
  expect(getAnimatedStyle(screen.getByTestId('view'))).toMatchObject({ opacity: 1, transform: [] });
});
