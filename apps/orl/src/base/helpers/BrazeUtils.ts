interface Card {
  created: number;
  viewed: boolean;
  extras?: Partial<Record<string, string>>;
}

interface CardFilter<T extends Card> {
  cards: T[];
  types: string[];
  /** Leaves out what is about the specialist package. */
  disableSpecialist?: boolean;
}

export const BrazeUtils = {
  CONTENT_CARD_TYPES: { general: 'general' },

  /** The newest first. */
  filterContentCards: <T extends Card>({ cards, types, disableSpecialist }: CardFilter<T>) =>
    cards
      .filter(({ extras }) => extras?.type && types.includes(extras.type))
      .filter(({ extras }) => !disableSpecialist || extras?.projectType !== 'specialist')
      .sort((one, other) => other.created - one.created),

  getUnreadContentCards: <T extends Card>(cards: T[]) => cards.filter(({ viewed }) => !viewed),
};
