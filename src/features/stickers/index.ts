export { EmoticonTab } from './EmoticonTab';
export { recordRecentEmoticons } from './recordRecentEmoticons';
export { useRecentEmoticons } from './useRecentEmoticons';
