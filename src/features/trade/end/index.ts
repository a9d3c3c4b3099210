export { TradeEndView } from './TradeEndView';
