export const LIST = 'List';
export const LMP_FILTERS = 'LmpFilters';
export const LISTING_CREATION = 'ListingCreation';
export const CREATE_LISTING_V3_POP_UP_SCREEN = 'CreateListingV3PopUpScreen';
