export { UserProfile } from './header/UserProfile';
