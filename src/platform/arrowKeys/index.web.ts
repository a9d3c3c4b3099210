import type { ArrowKeys } from './contract';

const DIRECTIONS: Partial<Record<string, 'left' | 'right'>> = { ArrowLeft: 'left', ArrowRight: 'right' };

export const arrowKeys: ArrowKeys = {
  addListener(listener) {
    const handleKey = (event: KeyboardEvent) => {
      const direction = DIRECTIONS[event.key];
      if (!direction || event.repeat) return;
      event.preventDefault();
      listener(direction);
    };
    addEventListener('keydown', handleKey);
    return () => removeEventListener('keydown', handleKey);
  },
};
