import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { FirstAnniversaryAPI } from '@/api/firstAnniversary';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { createTestScreen } from '@/ui/page/testScreen';
import { AdButton } from './AdButton';

vi.mock('@/platform/alert');

it('shows the button even if the wheel could not be loaded, and loads the wheel again when it is pressed', async () => {
  const roulette = { frameImagePath: '/frame.png', rouletteImagePath: '/wheel.png' };
  const ask = vi
    .spyOn(FirstAnniversaryAPI, 'getSecondRoulette')
    .mockRejectedValueOnce(new Error('no connection'));
  // 400: the player has already turned the wheel today.
  ask.mockResolvedValue({ statusCode: 400, roulette });
  const { wrapper: Opened } = createTestScreen();
  render(
    <Opened>
      <AdButton />
    </Opened>,
  );
  await waitFor(() => expect(ask).toHaveBeenCalledOnce());
  fireEvent.click(screen.getByRole('button', { name: i18n.t('LabelEventRoulette') }));
  await waitFor(() => expect(alert).toHaveBeenCalledWith(i18n.t('BirthdayAdsWatched')));
});
