import sharp from 'sharp';

const WIDTH = 290;
const HEIGHT = 628;
const GAP = 12;

const rounded = Buffer.from(`<svg><rect width="${WIDTH}" height="${HEIGHT}" rx="24"/></svg>`);

/** Saves one picture of screens side by side. It is transparent between them, to fit pages of any colour. */
export async function joinScreens(screens: Buffer[], path: string) {
  const cards = await Promise.all(
    screens.map((screen) =>
      sharp(screen)
        .resize(WIDTH, HEIGHT)
        .composite([{ input: rounded, blend: 'dest-in' }])
        .png()
        .toBuffer(),
    ),
  );
  const width = cards.length * (WIDTH + GAP) - GAP;
  await sharp({ create: { width, height: HEIGHT, channels: 4, background: '#0000' } })
    .composite(cards.map((input, place) => ({ input, left: place * (WIDTH + GAP), top: 0 })))
    .webp({ quality: 80 })
    .toFile(path);
}
