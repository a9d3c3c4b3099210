export { ChangingPicture } from './ChangingPicture';
export { createFrames, type Frames } from './createFrames';
export { FrameStack } from './FrameStack';
export { FrameStrip } from './FrameStrip';
export { SpritePicture } from './SpritePicture';
