import { StyleSheet } from 'react-native';
import { softShadow } from '../theme';

/** What all chips look like: a white pill with a small picture and a text. */
export const chipStyles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 10,
    paddingLeft: 10,
    paddingRight: 15,
    borderRadius: 100,
    backgroundColor: '#FFFFFF',
    ...softShadow,
  },
  picture: { width: 25, height: 25 },
  text: { fontSize: 15, fontWeight: 'bold' },
});
