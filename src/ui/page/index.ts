export { EmptyState } from './EmptyState';
export { LoadingComponent } from './LoadingComponent';
export { PageContent } from './PageContent';
export { Page } from './Page';
export { PillButton } from './PillButton';
export { usePageData, type PageData } from './usePageData';
export { useReturn } from './useReturn';
