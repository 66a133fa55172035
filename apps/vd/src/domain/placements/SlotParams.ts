import type { PlacementSlot } from './PlacementSlot';
import type { SlotPlace } from './slotKinds';

/** With what the screens about one slot are opened. */
export interface SlotParams extends SlotPlace {
  data: PlacementSlot;
}
