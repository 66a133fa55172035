import type { ContentCard } from '@platform/messaging';
import { createContext } from 'react';

/** The cards of the notification centre, and what can be done with them. */
export interface Braze {
  contentCards: ContentCard[];
  /** How many cards are unread, once it is known. */
  notificationBadge?: number;
  isLoading: boolean;
  refreshCards(): Promise<void>;
  loadCachedCards(): Promise<void>;
  setContentCards(cards: ContentCard[]): void;
  handleDismissCard(id: string): Promise<void>;
  handleCardClicked(id: string): Promise<void>;
  handleCardViewed(id: string): Promise<void>;
  setNotificationBadge(count: number): void;
}

export const BrazeContext = createContext<Braze | undefined>(undefined);
