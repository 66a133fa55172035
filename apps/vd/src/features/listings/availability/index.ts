export { getIsAvailabilityStatusTipVisible } from './getIsAvailabilityStatusTipVisible';
export { ListingAvailabilityToolTip } from './ListingAvailabilityToolTip';
