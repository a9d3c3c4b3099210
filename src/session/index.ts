export * from './ads';
export * from './auth';
export * from './navigation';
export * from './push';
export * from './reminders';
export { trackEvent, type EventCategory } from './trackEvent';
