import { StyleSheet } from 'react-native';

const box = {
  position: 'absolute',
  alignItems: 'center',
  justifyContent: 'center',
  padding: 0,
  borderRadius: 20,
} as const;

/** Box styles for `Overlay`. */
export const modalStyles = StyleSheet.create({
  userProfileModalOverlayStyle: box,
  commonModalOverlayStyle: box,
});
