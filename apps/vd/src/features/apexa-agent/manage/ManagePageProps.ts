import type { ManageBookingTabKey } from '../placementKeys';
import type { SlotParams } from '../slots/SlotParams';

export interface ManagePageProps extends SlotParams {
  /** Shows another page. */
  jumpTo: (key: ManageBookingTabKey) => void;
}
