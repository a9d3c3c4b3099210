import { render } from '@testing-library/react';
import { afterEach, expect, it } from 'vitest';
import { createSprite, SpriteView } from '.';

afterEach(() => void Reflect.deleteProperty(Element.prototype, 'animate'));

it('starts a new rotation at the visible angle, and lets a rotation and a fade run side by side', () => {
  const motions: { frames: Keyframe[]; progress: number; isCancelled: boolean }[] = [];
  Element.prototype.animate = (frames) => {
    const motion = { frames: frames as Keyframe[], progress: 0, isCancelled: false };
    motions.push(motion);
    const cancel = () => void (motion.isCancelled = true);
    return { cancel, effect: { getComputedTiming: () => motion } } as unknown as Animation;
  };
  const turned = (degrees: number) => ({
    transform: `translate(0px, 0px) rotate(${degrees}deg) scale(1, 1)`,
  });
  const sprite = createSprite();
  const { container } = render(<SpriteView sprite={sprite} />);

  void sprite.glide({ rotation: 720 }, { duration: 100 });
  void sprite.glide({ opacity: 0.5 }, { duration: 10 });
  expect(motions.map(({ isCancelled }) => isCancelled)).toEqual([false, false]);

  motions[0]!.progress = 0.75;
  void sprite.glide({ rotation: 90 }, { duration: 100 });
  expect(motions[2]?.frames).toEqual([turned(540), turned(90)]);

  sprite.set({ rotation: 5 });
  expect(motions.map(({ isCancelled }) => isCancelled)).toEqual([true, false, true]);
  expect((container.firstChild as HTMLElement).style.transform).toBe(turned(5).transform);
  sprite.set({ opacity: 0.5 });
  expect(motions[1]?.isCancelled).toBe(true);
});
