import { useNavigation } from '@react-navigation/native';
import { ApexaAgentTabKeys } from '../placementKeys';
import {
  APEXA_AGENT_BOOKING_STACK,
  APEXA_AGENT_GET_NOTIFIED,
  APEXA_AGENT_MANAGE_STACK,
} from '../routes';
import { getIsSlotActive, isReservedOnly } from '../slots/bookingDates';
import type { PlacementSlot } from '../slots/PlacementSlot';
import type { SlotPlace } from '../slots/slotKinds';

/** What the agent can do with a slot: manage it, book it, or wait for it. */
export function useSlotAction(slot: PlacementSlot, { tabKey, sectionKey }: SlotPlace) {
  const navigation = useNavigation<{ navigate(route: string, params: object): void }>();
  const leadTo = (titleId: string, route: string, params = {}) => ({
    titleId,
    open: () => navigation.navigate(route, { data: slot, tabKey, sectionKey, ...params }),
  });

  if (getIsSlotActive(slot)) return leadTo('common.manage', APEXA_AGENT_MANAGE_STACK);
  if (slot.noOfAvailableSlots !== 0) {
    const isReserveAction = isReservedOnly(slot);
    return leadTo('apexa_agent.book_now', APEXA_AGENT_BOOKING_STACK, { isReserveAction });
  }
  // Nobody is told of the slots for a kind of client or home.
  if (tabKey === ApexaAgentTabKeys.Others) return undefined;
  return leadTo(
    slot.hasNotificationEnabled ? 'apexa_agent.notifications_on' : 'apexa_agent.notify_me',
    APEXA_AGENT_GET_NOTIFIED,
  );
}
