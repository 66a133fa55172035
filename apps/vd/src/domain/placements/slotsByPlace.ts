import type { PlacementLists, PlacementSlot } from './PlacementSlot';
import { type ApexaAgentTabKey, ApexaAgentTabKeys } from './placementKeys';

const { Condo, Hdb, NewLaunches, Transit } = ApexaAgentTabKeys;

/** What a look-up has found: the slots of stations, or that of the one place that was asked for. */
export function slotsByPlace(
  { CONDO, HDB, TRANSIT, NEW_LAUNCH: [launches] }: PlacementLists,
  tabKey: ApexaAgentTabKey | undefined,
  placeIds: string[] = [],
): Partial<Record<string, PlacementSlot>> {
  if (tabKey === Transit) return Object.fromEntries(TRANSIT.map((slot) => [slot.objectId, slot]));
  const lists: Partial<Record<string, PlacementSlot[]>> = {
    [Condo]: CONDO,
    [Hdb]: HDB,
    [NewLaunches]: launches?.CONDO,
  };
  const [slot] = lists[tabKey ?? ''] ?? [];
  const [id] = placeIds;
  return slot && id && placeIds.length === 1 ? { [id]: slot } : {};
}
