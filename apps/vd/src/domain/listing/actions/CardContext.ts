import type { CardListing } from '../facts/CardListing';
import type { ListingIssue } from '../ManagedListing';

/** What an action knows of the card on which it was pressed. */
export interface CardContext {
  item: CardListing;
  /** The listing's title as the card shows it. */
  headerTitle: string;
  /** 1 for the first card. */
  listingPosition: number;
  /** The open ones, the first to be mended first. */
  issues: ListingIssue[];
  isListCardExpanded: boolean;
  setListCardExpanded(isExpanded: boolean): void;
}
