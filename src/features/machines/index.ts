export { COIN_IDS, coinCategory } from './coins';
