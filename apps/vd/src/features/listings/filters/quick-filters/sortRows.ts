import { ListingStatusCodes } from '@vd/shell/constants/listingCodes';
import { type ListingSort, SortOrder, SortParam } from '../../model';

interface SortRow {
  id: string;
  /** Null for the usual order. */
  option: ListingSort | null;
}

const { Ascending, Descending } = SortOrder;

/** The texts are found by the ids. */
const rows: SortRow[] = [
  { id: 'default', option: null },
  { id: 'created', option: { sortOption: SortParam.CreatedDate, order: Descending } },
  { id: 'expiry', option: { sortOption: SortParam.EndDate, order: Ascending } },
  { id: 'price', option: { sortOption: SortParam.Price, order: Descending } },
  { id: 'area', option: { sortOption: SortParam.FloorArea, order: Descending } },
  { id: 'name', option: { sortOption: SortParam.Name, order: Ascending } },
  { id: 'quality', option: { sortOption: SortParam.QualityScore, order: Descending } },
];

/** The orders that make sense for a status: only what is on the portal will expire. */
export const getSortRows = (statusCode: string) =>
  rows.filter(({ id }) => id !== 'expiry' || statusCode === ListingStatusCodes.Active);

/** A sort without an order is one that descends. */
const orderOf = (sort: ListingSort | null) => sort && (sort.order ?? Descending);

export const isSortRowChecked = ({ option }: SortRow, chosen: ListingSort | null) =>
  option?.sortOption === chosen?.sortOption && orderOf(option) === orderOf(chosen);
