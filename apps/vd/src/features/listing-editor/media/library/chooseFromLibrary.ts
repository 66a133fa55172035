import type { ListingMedia } from '../../document/ListingDocument';

const ascending = (ids: readonly number[]) => [...ids].sort((one, other) => one - other);

/**
 * What the listing shows and hides once the agent has chosen from a library of its project. The
 * photos and the floor plans share these lists, so that the ids of the other library stay.
 */
export function chooseFromLibrary(
  media: ListingMedia | undefined,
  library: readonly number[],
  selected: readonly number[],
) {
  const own = new Set([...library, ...selected]);
  const ofOthers = (ids?: readonly number[]) => (ids ?? []).filter((id) => !own.has(id));
  const left = library.filter((id) => !selected.includes(id));
  return {
    included: [...ofOthers(media?.included), ...ascending(selected)],
    excluded: [...ofOthers(media?.excluded), ...ascending(left)],
  };
}
