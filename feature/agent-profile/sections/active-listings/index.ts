export { ActiveListingsDetails } from './ActiveListingsDetails';
export { ListingCardList } from './cards/ListingCardList';
export { ActiveListingsMapScreen } from './map/ActiveListingsMap';
export { openListing } from './openListing';
