import type { PlacementLists, PlacementSlot } from './PlacementSlot';

/** The lists with a slot in the place of its older state. New launches are fetched as a whole. */
export function withFreshSlot(
  lists: PlacementLists | null,
  type: keyof PlacementLists,
  fresh: PlacementSlot,
) {
  if (!lists || type === 'NEW_LAUNCH') return lists;
  const slots = lists[type].map((slot) =>
    String(slot.objectId) === String(fresh.objectId) ? fresh : slot,
  );
  return { ...lists, [type]: slots };
}
