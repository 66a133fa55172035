export const LISTING_PERFORMANCE = 'ListingPerformance';
export const DATE_PICKER = 'DatePicker';
