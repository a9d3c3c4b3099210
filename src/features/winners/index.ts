export { KujiWinners } from './KujiWinners';
