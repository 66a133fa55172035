import {
  type ListingCreationStep,
  ListingCreationSteps,
  MY_LISTING_ISSUE_CODE,
} from '@vd/base/constants/listingCodes';
import {
  EDIT_LISTING_DETAILS,
  EDIT_LISTING_LOCATION,
  EDIT_LISTING_MEDIA,
  EDIT_LISTING_SUMMARY,
} from '@vd/base/navigation/routes';
import type { ListingIssue, ManagedListing } from '@vd/domain/listing/ManagedListing';

const steps = new Map<string | undefined, ListingCreationStep>([
  [MY_LISTING_ISSUE_CODE.MISSING_POSTAL_CODE_FIELD, ListingCreationSteps.Location],
  [MY_LISTING_ISSUE_CODE.COVER_PHOTO, ListingCreationSteps.Gallery],
  [MY_LISTING_ISSUE_CODE.SUSPENDED_PHOTO, ListingCreationSteps.Gallery],
  [MY_LISTING_ISSUE_CODE.MISSING_REQUIRED_FIELDS, ListingCreationSteps.Details],
]);

const routes = {
  [ListingCreationSteps.Location]: EDIT_LISTING_LOCATION,
  [ListingCreationSteps.Details]: EDIT_LISTING_DETAILS,
  [ListingCreationSteps.Gallery]: EDIT_LISTING_MEDIA,
  [ListingCreationSteps.Preview]: EDIT_LISTING_SUMMARY,
};

/** The step of the listing's creation at which its first issue is mended. */
export const issueListingRoute = ({ media }: ManagedListing, [first]: ListingIssue[]) =>
  media?.cover
    ? (steps.get(first?.code) ?? ListingCreationSteps.Preview)
    : ListingCreationSteps.Gallery;

/** The same in the older editor. */
export const issueListingEditRoute = (listing: ManagedListing, issues: ListingIssue[]) =>
  routes[issueListingRoute(listing, issues)];
