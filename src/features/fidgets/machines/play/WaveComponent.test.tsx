import { act, render, screen } from '@testing-library/react';
import { Pressable } from 'react-native';
import { expect, it, vi } from 'vitest';
import { WaveComponent } from './WaveComponent';

it('hides its coins until the wave is up, also the second time', () => {
  vi.useFakeTimers();
  const wave = (isVisible: boolean) => (
    <WaveComponent waveImageUri="wave" isVisible={isVisible}>
      <Pressable role="button" aria-label="Coin" />
    </WaveComponent>
  );
  const { rerender } = render(wave(false));
  for (let play = 0; play < 2; play += 1) {
    rerender(wave(true));
    act(() => void vi.advanceTimersByTime(1499));
    expect(screen.queryByRole('button')).toBeNull();
    expect(getComputedStyle(screen.getByLabelText('Coin')).visibility).toBe('hidden');
    act(() => void vi.advanceTimersByTime(1));
    expect(screen.queryByRole('button')).not.toBeNull();
    rerender(wave(false));
  }
  vi.useRealTimers();
});
