/** How many more agents can be verified, as the end of the key of its text. */
export const VerifiedAgentSlots = {
  MoreThan300Slots: 'more_than_300_slots',
  Between100And300Slots: 'between_100_300_slots',
  LessThan100Slots: 'less_than_100_slots',
  SlotsFull: 'slots_full',
} as const;
export type VerifiedAgentSlots = (typeof VerifiedAgentSlots)[keyof typeof VerifiedAgentSlots];

export const slotsToFooterTextMap = [
  { min: 300, value: VerifiedAgentSlots.MoreThan300Slots },
  { min: 100, value: VerifiedAgentSlots.Between100And300Slots },
  { min: 1, value: VerifiedAgentSlots.LessThan100Slots },
];

export const getFooterTextFromAvailableSlots = (slots: number) =>
  slotsToFooterTextMap.find(({ min }) => slots >= min)?.value ?? VerifiedAgentSlots.SlotsFull;
