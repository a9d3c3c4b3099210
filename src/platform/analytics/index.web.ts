export { analytics } from './local';
