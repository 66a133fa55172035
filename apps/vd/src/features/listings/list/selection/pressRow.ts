import { SelectionType } from '@vd/base/constants/listingCodes';
import type { Listings } from '@vd/domain/listing/store/Listings';

type Selection = Pick<Listings['selected'], 'type' | 'value' | 'limit'>;

interface Row {
  id: number;
  /** Its place among the listings. */
  position: number;
}

/** Adds the id, or takes it out. */
const toggle = (ids: number[], id: number) =>
  ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id];

/** Whether an action on the selection takes the listing. */
export const isRowSelected = ({ type, value, limit }: Selection, { id, position }: Row) =>
  type === SelectionType.PartialSelect
    ? value.includes(id)
    : position < limit && !value.includes(id);

/**
 * The selection after a press on a row; nothing when it would grow beyond its limit. "All" reaches as
 * far as the limit: whoever takes a listing out of it can choose another one further down, and has
 * then chosen single ones.
 */
export function pressRow(
  selection: Selection,
  row: Row,
  loadedIds: number[],
): Selection | undefined {
  const { type, value, limit } = selection;
  if (type === SelectionType.PartialSelect) {
    const isFull = value.length >= limit && !value.includes(row.id);
    return isFull ? undefined : { type, limit, value: toggle(value, row.id) };
  }
  if (row.position < limit) return { type, limit, value: toggle(value, row.id) };
  if (value.length === 0) return undefined;
  const left = loadedIds.slice(0, limit).filter((id) => !value.includes(id));
  return pressRow({ type: SelectionType.PartialSelect, limit, value: left }, row, loadedIds);
}
