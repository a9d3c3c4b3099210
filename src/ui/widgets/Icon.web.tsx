import { loadAsync } from 'expo-font';
import { StyleSheet } from 'react-native';
import { unstable_createElement } from 'react-native-web';
import signs from '@/assets/icons.json';
import font from '@/assets/icons.ttf';
import type { IconProps } from './IconProps';

export type { IconName } from './IconProps';

loadAsync({ icons: font }).catch((error: unknown) => console.log('The signs are late:', error));

/** One letter in one element: the phones' `Icon` would be five components here, and search the page's fonts each time. */
export const Icon = ({ name, size, color, style }: IconProps) =>
  unstable_createElement('span', {
    'aria-hidden': true,
    style: [styles.sign, { fontSize: size, color }, style],
    children: String.fromCodePoint(signs[name]),
  });

const styles = StyleSheet.create({
  sign: {
    position: 'relative',
    fontFamily: 'icons',
    fontWeight: 'normal',
    fontStyle: 'normal',
    boxSizing: 'border-box',
    borderWidth: 0,
    borderStyle: 'solid',
  },
});
