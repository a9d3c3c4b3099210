export { BirthdayCheckIn } from './BirthdayCheckIn';
