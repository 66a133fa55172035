export { ListingFeedback } from './ListingFeedback';
export { IssueType, ListingIssues } from './ListingIssues';
export { isListing } from './ListingItems';
export { ListingManagementWebview } from './ListingManagementWebview';
export { Listings } from './Listings';
