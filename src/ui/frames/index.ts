export { ChangingPicture } from './ChangingPicture';
export { createShownFrame, type ShownFrame } from './createShownFrame';
export { FrameStack } from './FrameStack';
export { FrameStrip } from './FrameStrip';
export { SpritePicture } from './SpritePicture';
