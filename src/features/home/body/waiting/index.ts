export { GiftDisplay } from './GiftDisplay';
export { InviteDisplay } from './InviteDisplay';
export { RedeemDisplay } from './RedeemDisplay';
