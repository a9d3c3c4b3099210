import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import subsetFont from 'subset-font';

const require = createRequire(import.meta.url);
const vendor = '@expo/vector-icons/build/vendor/react-native-vector-icons';

/** Every sign that Ionicons has, with the letter that stands for it. */
export const allSigns = require(`${vendor}/glyphmaps/Ionicons.json`);

/** The font with no more than these letters. */
export const cutFont = (letters) =>
  subsetFont(
    readFileSync(require.resolve(`${vendor}/Fonts/Ionicons.ttf`)),
    String.fromCodePoint(...letters),
    { noHinting: true },
  );
