export { EmptyState } from './EmptyState';
export { LoadingComponent } from './LoadingComponent';
export { PageContent } from './PageContent';
export { PageFrame } from './PageFrame';
export { PillButton } from './PillButton';
export { usePageData, type PageData } from './usePageData';
export { useReturn } from './useReturn';
