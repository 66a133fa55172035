import { type ListingSort, SortOrder, SortParam } from '@vd/features/listings/model/SortParam';
import { ListingStatusCodes } from '@vd/shell/constants/listingCodes';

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
