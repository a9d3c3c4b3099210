export { AccountPage } from './AccountPage';
export { CodeField } from './CodeField';
export { isPasswordValid } from './password';
export { supportAddress } from './supportAddress';
export { useCountDown } from './useCountDown';
export { filterUsername, isUsernameValid } from './username';
