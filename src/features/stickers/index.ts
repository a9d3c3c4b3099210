export { EmoticonTab } from './EmoticonTab';
export { inOwnLanguage } from './inOwnLanguage';
export { useRecentEmoticons } from './useRecentEmoticons';
