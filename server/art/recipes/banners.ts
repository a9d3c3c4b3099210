import { nested } from '../kit/nested.ts';
import { still, type Picture } from '../kit/Picture.ts';
import { shade } from '../kit/shade.ts';
import { rays, sparkle, twinkles } from '../kit/shapes.ts';
import { toy } from '../kit/toys.ts';
import type { Recipes } from '../Recipe.ts';
import { drawMole } from './play/moles/drawMole.ts';
import { hammer } from './play/moles/field.ts';
import { drawFriend } from './play/moles/friends.ts';
import { drawingOf, inHole } from './play/moles/inHole.ts';

/** The three forms in which the home tab shows banners. Of a strip it cuts off both ends. */
const FORMS = {
  big: { width: 1080, height: 360, seen: 1080, corner: 42 },
  small: { width: 1050, height: 220, seen: 1050, corner: 40 },
  // The app itself cuts the corners of a strip.
  strip: { width: 1894, height: 120, seen: 680, corner: 0 },
} as const;

interface Banner {
  form: keyof typeof FORMS;
  /** From left to right. White words lie over the middle, so no pale colour there. */
  colours: readonly [string, string, string];
  left: readonly string[];
  right: readonly string[];
}

/** Who is no toy, in a square of 480. */
const FIGURES: Readonly<Record<string, string>> = {
  mole: inHole(drawMole('miner', 'pop'), 240, 410, 410),
  pirate: inHole(drawMole('pirate', 'up'), 240, 410, 410),
  octopus: inHole(drawFriend('octopus'), 240, 410, 410),
  hammer: nested(drawingOf(hammer), { x: 140, y: 20, scale: 1, turn: 20 }),
};

const b = (
  form: Banner['form'],
  colours: Banner['colours'],
  left: Banner['left'],
  right: Banner['right'],
): Banner => ({ form, colours, left, right });

const PINK = ['#FF9AD8', '#FF5FAE', '#B660F5'] as const;
const SEA = ['#5CD3FF', '#2F8DF5', '#5A5BEA'] as const;
const SUN = ['#FFC93C', '#FF8A3D', '#FF5F8A'] as const;
const LEAF = ['#8BE06B', '#2FB77A', '#1E93B8'] as const;
const NIGHT = ['#8450F5', '#4B2BA8', '#2C1B78'] as const;
const FALL = ['#FFB04A', '#E8703A', '#A8456A'] as const;
const ICE = ['#8FD8FF', '#4C93F0', '#5C63D8'] as const;
const BERRY = ['#FF7AA8', '#E8407A', '#8A3DC8'] as const;

const BANNERS: Readonly<Record<string, Banner>> = {
  contest: b('small', PINK, ['1f3c6', '1f3a8'], ['1f437', '1f5f3-fe0f']),
  contest2: b('small', SUN, ['1f3c6', '1f338'], ['1f430', '1f3a8']),
  adventCalendar: b('strip', BERRY, ['1f381'], ['1f3a7']),
  adventCalendar2023: b('small', BERRY, ['1f381', '1f384'], ['26c4', '1f36a']),
  halloween: b('strip', NIGHT, ['1f451'], ['1f380']),
  firstAnniversary: b('strip', PINK, ['1f382'], ['1f389']),
  googlePlay: b('strip', SUN, ['1f382'], ['1f381']),
  newSemester: b('big', LEAF, ['1f392', '1f4da', '270f-fe0f'], ['1f34e', '1f989', '1f393']),
  oxgame: b('strip', SUN, ['2b55'], ['274c']),
  oxNewSemester: b('strip', SEA, ['2b55'], ['274c']),
  stairGame: b('strip', SUN, ['1f425'], ['1f451']),
  zodavLandUS: b('big', SUN, ['1f355', '1f419', '1f963'], ['1f95f', '1f363', '1f962']),
  tycoonGame: b('big', BERRY, ['1f35c', '1f43b', '1f362'], ['1f9cb', '1f437', '1f359']),
  tycoonGame2: b('big', SUN, ['1f9c1', '1f430', '1f370'], ['1f9cb', '1f43c', '1f369']),
  moleGame: b('big', LEAF, ['hammer', 'mole'], ['octopus', 'pirate']),
  aquariumAudition: b('small', SEA, ['1f3a4', '1f42c'], ['1f419', '1f31f']),
  aquariumSummon: b('small', SEA, ['1f422', '1f420'], ['1f433', '1fae7']),
  newSemester2025: b('big', LEAF, ['1f392', '1f438', '1f4da'], ['1f34e', '1f989', '1f393']),
  newSemester2025US: b('big', SEA, ['1f392', '1f43b', '1f4da'], ['1f68c', '1f34e', '1f393']),
  thirdAnniversaryUS: b('big', PINK, ['1f382', '1f43b', '1f388'], ['1f511', '1f984', '1f381']),
  springContest2025: b('big', PINK, ['1f338', '1f430', '1f3a8'], ['1f3c6', '1f425', '1f337']),
  springContest2025Lottery: b('small', PINK, ['1f3ab', '1f338'], ['1f425', '1f340']),
  springContest2025Display: b('big', SEA, ['1f42c', '1f420', '1fae7'], ['1f419', '1f433', '1f338']),
  summerGatcha2025: b('big', SEA, ['1f419', '1f3b0', '1f4a7'], ['1f41a', '1f433', '1fae7']),
  summerGatcha2025Insummer: b('big', SEA, ['1f345', '1f33b', '1f4a7'], ['1f3b0', '1f433', '1f3d6-fe0f']),
  summerContest2025: b('big', PINK, ['1f3c6', '1f431', '1f3a8'], ['1f58d-fe0f', '1f437', '1f31f']),
  summerContest2025Inspring: b('big', PINK, ['1f338', '1f430', '1f3a8'], ['1f3c6', '1f425', '1f337']),
  summerContest2025Insummer: b('big', SUN, ['1f3c6', '1f349', '1f3a8'], ['1f437', '1f3d6-fe0f', '1f366']),
  summerContest2025Inautumn: b('big', FALL, ['1f341', '1f98a', '1f3a8'], ['1f3c6', '1f43f-fe0f', '1f330']),
  summerContest2025Inwinter: b('big', ICE, ['2744-fe0f', '26c4', '1f3a8'], ['1f3c6', '1f427', '1f384']),
  summerContest2025Lottery: b('small', PINK, ['1f3ab', '1f340'], ['1f31f', '1f340']),
  summerContest2025LotteryInspring: b('small', PINK, ['1f3ab', '1f338'], ['1f425', '1f340']),
  summerContest2025LotteryInsummer: b('small', SUN, ['1f3ab', '1f349'], ['1f34d', '1f340']),
  summerContest2025LotteryInautumn: b('small', FALL, ['1f3ab', '1f341'], ['1f43f-fe0f', '1f330']),
  summerContest2025LotteryInwinter: b('small', ICE, ['1f3ab', '2744-fe0f'], ['1f427', '1f381']),
  fourthAnniversary: b('big', NIGHT, ['1f680', '1f439', '1fa90'], ['1f382', '1f47d', '2b50']),
  adventure: b('big', LEAF, ['1f3ae', '1f438', '1f3d5-fe0f'], ['1f5fa-fe0f', '1f43b', '1f3c1']),
};

/** Where the toys of one side stand, the first at the outer edge: x and y in shares of the part that is seen, size in heights. */
const PLACES: Readonly<Record<Banner['form'], readonly (readonly [x: number, y: number, size: number])[]>> = {
  big: [
    [0.245, 0.87, 0.38],
    [0.105, 0.55, 0.76],
    [0.37, 0.9, 0.3],
  ],
  small: [
    [0.06, 0.58, 0.52],
    [0.165, 0.52, 0.6],
  ],
  strip: [[0.11, 0.5, 0.92]],
};

/** The app writes the title over the middle, so that stays free and a little darker. */
function banner(key: string): Picture {
  const { form, colours, left, right } =
    BANNERS[key] ?? b('big', PINK, ['1f381', '1f9f8', '1f31f'], ['1f388', '1f437', '1f31f']);
  const { width, height, seen, corner } = FORMS[form];
  const from = (width - seen) / 2;
  const side = (codes: readonly string[], isRight: boolean) =>
    codes
      .map((code, i) => {
        const [x, y, size] = PLACES[form][i] ?? [0.1, 0.5, 0.5];
        const across = from + seen * (isRight ? 1 - x : x);
        const figure = FIGURES[code];
        const side = height * size;
        return figure
          ? nested(figure, { x: across - side / 2, y: height * y - side / 2, scale: side / 480 })
          : toy(code, across, height * y, { size: side, turn: isRight ? 8 : -8 });
      })
      .join('');
  return still(
    width,
    height,
    `<clipPath id="card"><rect width="${width}" height="${height}" rx="${corner}"/></clipPath><g clip-path="url(#card)">`,
    `<rect width="${width}" height="${height}" fill="${shade('right', ...colours)}"/>`,
    rays(width / 2, height * 1.2, width, 22, '#FFFFFF1F'),
    twinkles(width, height, 34),
    `<ellipse cx="${width / 2}" cy="${height * 0.5}" rx="${seen * 0.4}" ry="${height * 0.46}" fill="${shade('glow', '#5A107044', '#5A107030', '#5A107000')}"/>`,
    side(left, false),
    side(right, true),
    sparkle(width / 2 - seen * 0.2, height * 0.16, height * 0.14),
    sparkle(width / 2 + seen * 0.24, height * 0.22, height * 0.1),
    '</g>',
  );
}

export const bannerRecipes: Recipes = { 'banners/{}.png': banner };
