import { expect, it } from 'vitest';
import { emptyHomeData, type HomeBannerBlock } from '@/api/users/records';
import { bannersOf } from './bannersOf';

const on = (title: string, more: Partial<HomeBannerBlock> = {}): HomeBannerBlock => ({
  id: 1,
  enabled: true,
  title,
  bannerImagePath: '',
  ...more,
});

it.each([
  ['KR', ['contest', 'googlePlay', 'contest2']],
  ['US', ['firstAnniversary']],
  ['JP', []],
])('shows no banners of other regions in region %s', (regionCode, shown) => {
  const homeData = {
    ...emptyHomeData,
    contest: on('contest'),
    googlePlay: on('googlePlay'),
    firstAnniversary: on('firstAnniversary'),
    contest2: on('contest2'),
    moleGame: { ...on('moleGame'), enabled: false },
  };
  expect(bannersOf(homeData, regionCode).map(({ title }) => title)).toEqual(shown);
});

it('takes the size of each banner from its own data, not from the banner before', () => {
  const homeData = {
    ...emptyHomeData,
    fourthAnniversary: on('four'),
    // This banner is always big, whatever its data say.
    zodavLandUS: on('land'),
    moleGame: on('moles', { bigSize: true, smallSize: true }),
  };
  const sizes = bannersOf(homeData, 'US').map(({ title, bigSize }) => [title, !!bigSize]);
  expect(sizes).toEqual([
    ['land', true],
    ['moles', true],
    ['four', false],
  ]);
});
