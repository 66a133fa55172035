import { MY_LISTING_ISSUE_CODE } from '@vd/base/constants/listingCodes';
import type { ListingIssue } from '../ManagedListing';

/** Whether photos of the unit are all that keeps the listing from being published. */
export const getIsPhotosOnlyMissing = (issues: ListingIssue[]) =>
  issues.length > 0 && issues.every(({ code }) => code === MY_LISTING_ISSUE_CODE.COVER_PHOTO);
