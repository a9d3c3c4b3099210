export { COIN_IDS } from './coins';
