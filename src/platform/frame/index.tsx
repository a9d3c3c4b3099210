import { Dimensions, Modal, StyleSheet, View } from 'react-native';
import type { FrameOverlayComponent, FrameSize, PhoneFrameComponent } from './contract';

export type { FrameOverlayProps, FrameSize } from './contract';

const screen = Dimensions.get('screen');

export const frameSize: FrameSize = {
  SCREEN_WIDTH: screen.width,
  SCREEN_HEIGHT: screen.height,
  WINDOW_HEIGHT: Dimensions.get('window').height,
};

/** The phone is its own frame. */
export const PhoneFrame: PhoneFrameComponent = ({ children }) => children;

export const FrameOverlay: FrameOverlayComponent = ({ children, onBack }) => (
  <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onBack}>
    <View style={StyleSheet.absoluteFill}>{children}</View>
  </Modal>
);
