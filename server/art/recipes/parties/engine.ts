import { still, type Picture } from '../../kit/Picture.ts';
import { gradient } from '../../kit/gradient.ts';
import { plate, PLATE_COLOURS, rays, sparkle, star } from '../../kit/shapes.ts';
import { title } from '../../kit/title.ts';

const GOLD = gradient('down', '#FFF6BE', '#FFC531', '#E08A00');

const bolts = (places: readonly (readonly [number, number])[]) =>
  places
    .map(
      ([x, y]) =>
        `<circle cx="${x}" cy="${y + 4}" r="15" fill="#A85A00"/><circle cx="${x}" cy="${y}" r="15" fill="${GOLD}"/>`,
    )
    .join('');

/** A lamp that looks like an eye. */
const eye = (x: number, look: number) =>
  `<circle cx="${x}" cy="262" r="80" fill="#A85A00"/><circle cx="${x}" cy="254" r="80" fill="${GOLD}"/><circle cx="${x}" cy="254" r="62" fill="${gradient('down', '#FFFFFF', '#E3F3FF')}"/><circle cx="${x + look}" cy="262" r="36" fill="#2B1464"/><circle cx="${x + look + 12}" cy="246" r="14" fill="#fff"/><circle cx="${x + look - 12}" cy="278" r="7" fill="#fff"/>`;

/** The train from the front. Its window is empty: the app shows hints and the spinning pictures of prizes there. */
export function drawEngine(): Picture {
  const body = 'M360 1296V560Q360 120 800 120T1240 560V1296Z';
  return still(
    1600,
    1296,
    // Its chimney.
    `<path d="M716 140L700 34H900L884 140Z" fill="${gradient('right', '#8F5BF0', '#C7A6FF', '#6A32CC')}"/><rect x="676" y="8" width="248" height="46" rx="23" fill="${GOLD}"/>`,
    `<path d="${body}" fill="#8A1560" transform="translate(0,12)"/><path d="${body}" fill="${gradient('right', '#FF6DB8', '#FFA9DA', '#FF5FAE', '#D92E8C')}"/><path d="M404 1296V566Q404 166 800 166T1196 566V1296" fill="none" stroke="#fff" stroke-width="14" opacity=".55"/>`,
    eye(570, 10),
    eye(1030, -10),
    // Cheeks.
    `<ellipse cx="446" cy="430" rx="42" ry="28" fill="#FF3E8E" opacity=".5"/><ellipse cx="1154" cy="430" rx="42" ry="28" fill="#FF3E8E" opacity=".5"/>`,
    `<rect x="497" y="326" width="606" height="606" rx="96" fill="#A85A00"/><rect x="497" y="314" width="606" height="606" rx="96" fill="${GOLD}"/><rect x="529" y="346" width="542" height="542" rx="70" fill="${gradient('down', '#2B1464', '#4B25A8')}"/><path d="M566 420Q572 384 612 380H760" fill="none" stroke="#fff" stroke-width="14" stroke-linecap="round" opacity=".35"/>`,
    bolts([
      [440, 560],
      [440, 700],
      [440, 840],
      [1160, 560],
      [1160, 700],
      [1160, 840],
    ]),
    `<rect x="640" y="956" width="320" height="118" rx="59" fill="#A85A00"/><rect x="640" y="946" width="320" height="118" rx="59" fill="${GOLD}"/>${star(706, 1006, 60, '#FFFFFF')}${title('4', 800, 1048, { size: 120, edge: '#C2187A' })}${star(894, 1006, 60, '#FFFFFF')}`,
  );
}

/** The control desk below the train. The app puts the slot and the levers on it. */
export function drawDesk(): Picture {
  const [width, height] = [1400, 842];
  const top = 'M0 44Q700 -26 1400 44V842H0Z';
  return still(
    width,
    height,
    `<path d="${top}" fill="${GOLD}"/><path d="M0 72Q700 2 1400 72V842H0Z" fill="${gradient('down', '#9C6BFF', '#6A32CC', '#43199A')}"/><path d="M0 100Q700 30 1400 100" fill="none" stroke="#fff" stroke-width="10" opacity=".4"/>`,
    ...[232, 1168].map(
      (x) =>
        `<circle cx="${x}" cy="420" r="104" fill="#2B1464" opacity=".5"/><circle cx="${x}" cy="412" r="92" fill="${gradient('down', '#FFFFFF', '#DCE6FF')}"/><circle cx="${x}" cy="412" r="92" fill="none" stroke="#FFC531" stroke-width="14"/><path d="M${x} 412L${x + 40} 360" stroke="#F5405A" stroke-width="12" stroke-linecap="round"/><circle cx="${x}" cy="412" r="14" fill="#2B1464"/>`,
    ),
    // The tray on which the ticket lies.
    `<ellipse cx="700" cy="716" rx="212" ry="96" fill="#2B1464" opacity=".55"/><ellipse cx="700" cy="704" rx="212" ry="96" fill="${GOLD}"/><ellipse cx="700" cy="704" rx="188" ry="78" fill="${gradient('down', '#3A1597', '#8450F5')}"/>`,
    ...[300, 380, 1020, 1100].map((x, i) =>
      plate(x - 26, 640, 52, 56, {
        colours:
          [PLATE_COLOURS.green, PLATE_COLOURS.yellow, PLATE_COLOURS.blue, PLATE_COLOURS.pink][i] ??
          PLATE_COLOURS.pink,
      }),
    ),
  );
}

/** The slot for the ticket, white while the ticket is being read. The lower end is left empty: the ticket lies there. */
export function drawSlot(isLit: boolean): Picture {
  const colours = isLit ? (['#FFFFFF', '#FFFBE6', '#FFE9A8'] as const) : PLATE_COLOURS.yellow;
  return still(
    632,
    732,
    plate(20, 12, 592, 560, { colours, radius: 96 }),
    isLit ? rays(316, 250, 230, 14, '#FFF3A8') : '',
    `<rect x="76" y="96" width="480" height="168" rx="84" fill="${isLit ? '#FFD23F' : '#B06000'}"/><rect x="112" y="142" width="408" height="70" rx="35" fill="${isLit ? '#FFFFFF' : '#2B1464'}"/>`,
    isLit
      ? sparkle(316, 180, 200)
      : `<g fill="none" stroke="#fff" stroke-width="32" stroke-linecap="round" stroke-linejoin="round"><path d="M236 388L316 314L396 388"/><path d="M236 480L316 406L396 480" opacity=".6"/></g>`,
  );
}
