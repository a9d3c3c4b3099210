export * from './ads';
export * from './auth';
export { seasonalName } from './seasonalName';
export * from './navigation';
export { waitForAvatarSave, openAvatarPicker, type PickedAvatar } from './openAvatarPicker';
export * from './push';
export * from './reminders';
export { trackPrize, RIDE_TICKETS, WAVE_COINS } from './trackPrize';
export { trackEvent } from './trackEvent';
