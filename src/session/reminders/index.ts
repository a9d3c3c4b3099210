export { findTripReward, loadTrip, isTripClaimable, unclaimedTrip } from './findTripReward';
export { PushContextProvider } from './PushContextProvider';
