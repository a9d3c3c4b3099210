export { createBrowserStack as createStack } from './BrowserStack';
