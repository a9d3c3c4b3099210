import { buildPages } from './setup.mjs';

export default () => buildPages();
