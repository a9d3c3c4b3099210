export { EmoticonTab } from './EmoticonTab';
export { useRememberSticker } from './useRememberSticker';
