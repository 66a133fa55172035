import { useStore } from '@vd/shell/hooks';
import type { SlotParams } from '../../slots/SlotParams';
import { apexaAgentOf } from '../../store/apexaAgentOf';

/** Asks for the agent's listings at the place of a slot, and for those that come first there. */
export function useFetchListings({ data: slotData, tabKey, sectionKey }: SlotParams) {
  const store = apexaAgentOf(useStore());
  return () => {
    const slot = { slotData, tabKey, sectionKey };
    store.fetchAgentListings(slot);
    store.fetchPrioritizedListings(slot);
  };
}
