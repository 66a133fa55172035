import { ListingStatusCodes } from '@vd/base/constants/listingCodes';
import { eventPayLoad } from '@vd/domain/analytics/eventPayLoad';
import { BaseMapper } from '@vd/domain/listing/analytics/BaseMapper';
import { type ListingSort, SortOrder, SortParam } from '@vd/domain/listing/SortParam';
import { statusLabels, typeLabels } from './filterLabels';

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

const texts: Partial<Record<SortParam, string>> = {
  [SortParam.CreatedDate]: 'Most Recent',
  [SortParam.EndDate]: 'Expiring: Sooner to Later',
  [SortParam.FloorArea]: 'Floor Area: High to Low',
  [SortParam.Name]: 'Name: A to Z',
  [SortParam.Price]: 'Price: High to Low',
  [SortParam.QualityScore]: 'Quality Score: High to Low',
};

/** What analytics call an order of the listings on the page of a status. */
export const getSortingType = ({ sortOption, order }: ListingSort, page?: string) => {
  if (sortOption !== SortParam.StartDate) return texts[sortOption] ?? '';
  if (order === SortOrder.Ascending) return 'Expiring: Sooner to Later';
  return page === ListingStatusCodes.Past ? 'Expiring: Later to Sooner' : 'Most Recent';
};
