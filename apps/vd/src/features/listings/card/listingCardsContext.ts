import { NOOP } from '@vd/base/constants/defaults';
import type { CardContext } from '@vd/domain/listing/actions/CardContext';
import { createContext, useContext } from 'react';
import type { CardActions } from './actions/useCardActions';

/** What the cards of a list have in common. It never changes, so no card is drawn again for it. */
export interface ListingCards {
  /** Does what a press on a card stands for. */
  act(press: (actions: CardActions) => unknown): void;
  openMenu(card: CardContext): void;
  /** The card has been opened. */
  onOpened(listingId: number): void;
  /** In multiselect mode. */
  select(listingId: number, listingPosition: number): void;
}

export const listingCardsContext = createContext<ListingCards>({
  act: NOOP,
  openMenu: NOOP,
  onOpened: NOOP,
  select: NOOP,
});

export const useListingCards = () => useContext(listingCardsContext);
