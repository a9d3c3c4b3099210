import { useEffect, useEffectEvent } from 'react';
import { haptics } from '@/platform/haptics';
import { useSound } from '@/ui';
import { addressOf, snackAsset } from './snackPictures';
import type { Meal, SnackEvent, SnackTime } from './SnackTime';

/** What a meal sounds and feels like. */
export function useSnackSounds({ events }: SnackTime, { food, bitesEaten }: Meal) {
  const touch = useSound(snackAsset('sound/touch.mp3'));
  const appear = useSound(snackAsset('sound/gift_appear.mp3'));
  const choice = useSound(snackAsset('sound/gift_choice.mp3'));
  const nextBite = food.eattingSound[Math.min(bitesEaten, food.eattingSound.length - 1)];
  const chew = useSound(nextBite && addressOf(nextBite));
  const handleEvent = useEffectEvent((event: SnackEvent) => {
    if (event === 'finish') return;
    ({ take: touch, bite: chew, present: appear, choose: choice })[event].play();
    haptics.trigger(event === 'bite' || event === 'choose' ? 'impactMedium' : 'impactLight');
  });
  useEffect(() => events.add((event) => handleEvent(event)), [events]);
}
