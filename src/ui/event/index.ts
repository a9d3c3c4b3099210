export { CloseButton } from './CloseButton';
export { EventFrame } from './EventFrame';
export { ScreenMusic } from './ScreenMusic';
