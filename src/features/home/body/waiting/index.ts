export { GiftDisplay } from './GiftDisplay';
export { RedeemDisplay } from './RedeemDisplay';
