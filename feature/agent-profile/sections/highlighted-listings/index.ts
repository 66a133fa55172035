export { EditHighlightedListings } from './EditHighlightedListings';
export { HighlightedListingsDetails } from './HighlightedListingsDetails';
