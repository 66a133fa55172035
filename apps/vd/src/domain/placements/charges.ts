import type { PlacementSlot } from './PlacementSlot';
import { BookingDuration } from './placementKeys';

const durations: Record<BookingDuration, number> = {
  [BookingDuration.ThirtyDays]: 30,
  [BookingDuration.NinetyDays]: 90,
  [BookingDuration.HundredEightyDays]: 180,
};

/** In days. */
export const getTabDuration = (tabKey: BookingDuration) => durations[tabKey];

const month = 30;

/** In Crest credits; null while the service names no price. */
export function getBookingCharge({ creditCharge }: PlacementSlot, tabKey: BookingDuration) {
  const days = getTabDuration(tabKey);
  const monthly = creditCharge?.['30d'];
  return creditCharge?.[`${days}d`] ?? (monthly === undefined ? null : (monthly * days) / month);
}

/** What so many days would cost without the discount; 0 when there is none. */
export function getFullPrice({ creditCharge }: PlacementSlot, days = month) {
  const { full = 0, '30d': monthly = 0 } = creditCharge ?? {};
  return full > monthly ? (full * days) / month : 0;
}
