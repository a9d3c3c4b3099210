import { StyleSheet, type ViewStyle } from 'react-native';

const centred = { backgroundPosition: 'center', backgroundRepeat: 'no-repeat' };

/** How a background fills its box in a browser. */
export const fittings = StyleSheet.create({
  contain: { ...centred, backgroundSize: 'contain' } as ViewStyle,
  cover: { ...centred, backgroundSize: 'cover' } as ViewStyle,
});
