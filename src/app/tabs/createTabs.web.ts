export { createBrowserTabs as createTabs } from './BrowserTabs';
