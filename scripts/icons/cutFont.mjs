import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import subsetFont from 'subset-font';

const require = createRequire(import.meta.url);
const vendor = '@expo/vector-icons/build/vendor/react-native-vector-icons';

/** The character code of every icon in Ionicons, by the icon's name. */
export const allIcons = require(`${vendor}/glyphmaps/Ionicons.json`);

/** Makes a font that has only the icons with these character codes. */
export const cutFont = (codes) =>
  subsetFont(readFileSync(require.resolve(`${vendor}/Fonts/Ionicons.ttf`)), String.fromCodePoint(...codes), {
    noHinting: true,
  });
