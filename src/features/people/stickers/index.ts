export { EmoticonTab } from './EmoticonTab';
export { useRecentEmoticons } from './useRecentEmoticons';
