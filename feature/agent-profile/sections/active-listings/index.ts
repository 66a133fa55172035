export { ListingCardList } from '@feature/agent-profile/kit/listings/ListingCardList';
export { openListing } from '@feature/agent-profile/kit/listings/openListing';
export { ActiveListingsDetails } from './ActiveListingsDetails';
export { ActiveListingsMapScreen } from './map/ActiveListingsMap';
