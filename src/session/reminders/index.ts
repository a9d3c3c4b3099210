export { askForTrip, findTrip, isTripClaimable } from './askForTrip';
export { PushContextProvider } from './PushContextProvider';
