import type { SlotRecord } from './mapSlotItems';

/** The first placement at a place, going through the groups in their order. */
export function getDataByObjectId<Slot extends SlotRecord>({
  slotData,
  objectId,
}: {
  slotData?: Record<string, { data?: Slot[] }> | null;
  objectId: string | number;
}) {
  const slots = Object.values(slotData ?? {}).flatMap((group) => group.data ?? []);
  return slots.find((slot) => String(slot.objectId) === String(objectId)) ?? null;
}
