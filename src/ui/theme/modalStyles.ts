import { StyleSheet } from 'react-native';
import { DIALOG_RADIUS } from '@/platform/candy';

const box = {
  position: 'absolute',
  alignItems: 'center',
  justifyContent: 'center',
  padding: 0,
  borderRadius: DIALOG_RADIUS,
} as const;

/** Box styles for `Overlay`. */
export const modalStyles = StyleSheet.create({
  userProfileModalOverlayStyle: box,
  commonModalOverlayStyle: box,
});
