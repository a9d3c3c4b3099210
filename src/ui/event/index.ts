export { CloseButton } from './CloseButton';
export { EventFrame } from './EventFrame';
export { HelpButton } from './HelpButton';
export { ItemCountChip, type ItemCountChipHandle } from './ItemCountChip';
export { ScreenMusic } from './ScreenMusic';
export { useKujiList } from './useKujiList';
