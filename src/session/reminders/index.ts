export { findTripReward, loadTrip, isTripClaimable, tripUnderWay } from './findTripReward';
export { PushContextProvider } from './PushContextProvider';
