export { askForTrip, isTripClaimable } from './askForTrip';
export { PushContextProvider } from './PushContextProvider';
