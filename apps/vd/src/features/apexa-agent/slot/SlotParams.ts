import type { PlacementSlot } from '@vd/domain/placements/PlacementSlot';
import type { SlotPlace } from '@vd/domain/placements/slotKinds';

/** With what the screens about one slot are opened. */
export interface SlotParams extends SlotPlace {
  data: PlacementSlot;
}
