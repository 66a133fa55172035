/** One placement as the service lists it; only its place is needed here. */
export interface SlotRecord {
  objectId?: string | number;
}

interface SlotGroup<Slot> {
  data?: Slot[];
}

/** New launches come in groups, every other type as one list. */
interface SlotReply<Slot> {
  [slotType: string]: { data?: Slot[] | Record<string, SlotGroup<Slot>> } | undefined;
}

const slotTypes = [
  'HDB',
  'R',
  'O',
  'I',
  'OTHER',
  'COMM',
  'CDFA',
  'TRANSIT',
  'CONDO',
  'RESIDENTIAL_DISTRICT',
  'RESIDENTIAL_AREA',
  'COMMERCIAL_DISTRICT',
  'COMMERCIAL_AREA',
] as const;

export type NewLaunchSlots<Slot> = [] | [Record<string, Slot[]>];
export type SlotLists<Slot> = Record<(typeof slotTypes)[number], Slot[]> & {
  NEW_LAUNCH: NewLaunchSlots<Slot>;
};

export function processNewLaunchData<Slot extends SlotRecord>({
  data = {},
}: {
  data?: Record<string, SlotGroup<Slot>>;
}): NewLaunchSlots<Slot> {
  const groups = Object.entries(data).map(([key, group]) => [key, group.data ?? []] as const);
  return groups.length > 0 ? [Object.fromEntries(groups)] : [];
}

/** Every type has a list, also those that the reply leaves out. */
export function mapSlotItems<Slot extends SlotRecord>(
  reply: SlotReply<Slot> | null | undefined,
): SlotLists<Slot> {
  const listOf = (slotType: string) => {
    const data = reply?.[slotType]?.data;
    return Array.isArray(data) ? data : [];
  };
  const newLaunches = reply?.NEW_LAUNCH?.data;
  return {
    ...(Object.fromEntries(slotTypes.map((type) => [type, listOf(type)])) as Record<
      (typeof slotTypes)[number],
      Slot[]
    >),
    NEW_LAUNCH: Array.isArray(newLaunches) ? [] : processNewLaunchData({ data: newLaunches }),
  };
}
