export { CloseButton } from './CloseButton';
export { EventFrame } from './EventFrame';
export { HelpButton } from './HelpButton';
export { ScreenMusic } from './ScreenMusic';
