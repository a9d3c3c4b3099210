import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { RARITY_INFO_ID } from '@/api/items/records';
import { Text } from '@/ui';
import { ItemComponent, type ItemComponentProps } from './ItemComponent';

const fidget = (rarity: keyof typeof RARITY_INFO_ID) => ({
  name: 'Duck',
  rarityInfoId: RARITY_INFO_ID[rarity],
  rarityInfo: {
    id: RARITY_INFO_ID[rarity],
    name: rarity,
    color: '#fff',
    backgroundImagePath: '/frame.png',
    badgeImagePath: '/badge.png',
  },
});
const renderTile = (props: Partial<ItemComponentProps>) =>
  render(<ItemComponent item={fidget('COMMON')} {...props} />).container;
const badgeWidth = (tile: HTMLElement) => {
  const badge = tile.querySelector('img[src="/badge.png"]');
  return badge && getComputedStyle(badge).width;
};

test.each([
  ['COMMON', null],
  ['RARE', '24px'],
  ['LEGENDARY', '24px'],
  ['LIMITED', '40px'],
  ['FAIRY', '40px'],
] as const)('the rarity badge of a %s fidget has the width %s', (rarity, width) => {
  expect(badgeWidth(renderTile({ item: fidget(rarity) }))).toBe(width);
});

test.each([
  [{ badgeCount: 0, showOneCountBadge: true }, null],
  [{ badgeCount: 1 }, null],
  [{ badgeCount: 1, showOneCountBadge: true }, '1'],
  [{ badgeCount: 2 }, '2'],
])('with %j, the count badge shows %s', (props, shown) => {
  renderTile({ ...props, showItemName: false });
  expect(screen.queryByText(/\d/)?.textContent ?? null).toBe(shown);
});

test('keeps the corner button working on a disabled tile', () => {
  const [open, remove] = [vi.fn(), vi.fn()];
  renderTile({
    disabled: true,
    onPress: open,
    BadgeComponent: <Text>{'x'}</Text>,
    onPressBadge: remove,
    badgeLabel: 'Remove',
  });
  fireEvent.click(screen.getByRole('button', { name: 'Duck' }));
  fireEvent.click(screen.getByRole('button', { name: 'Remove' }));
  expect([open.mock.calls.length, remove.mock.calls.length]).toEqual([0, 1]);
});
