export { coinCategory } from './coins';
