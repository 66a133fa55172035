import type { ListingSort } from '@vd/features/listings/model/SortParam';
import { BaseMapper } from './BaseMapper';
import { eventPayLoad } from './eventPayLoad';
import { statusLabels, typeLabels } from './filterLabels';
import { getSortingType } from './getSortingType';

interface QuickFilters {
  listingStatus?: string;
  listingType?: string;
  /** The status of the listings shown. */
  page?: string;
  sortOption?: ListingSort | null;
}

export class QuickFiltersAnalyticsMapper extends BaseMapper {
  map({ listingStatus, listingType, page, sortOption }: QuickFilters) {
    return eventPayLoad({
      'Listing Status': listingStatus && statusLabels[listingStatus],
      'Listing Type': listingType && typeLabels[listingType],
      Page: page && `${statusLabels[page]} Listings`,
      'Sorting Type': sortOption ? getSortingType(sortOption, page) : undefined,
    });
  }
}
