export { attribution } from './local';
