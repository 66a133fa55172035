import type { ContentCard } from '@platform/messaging';
import { openLink } from '@vd/base/navigation/openLink';

export interface NotificationItem {
  id: string;
  icon: string;
  title: string;
  description: string;
  created: Date;
  clicked: boolean;
  notRead: boolean;
  viewed: boolean;
  expandedText: string;
  imageUrl?: string;
  label?: string;
  /** What a press does. */
  clickBehaviour?: 'newtab' | 'redirect' | 'expanded';
  url?: string;
  ctaButton1?: { label: string; onPress: () => void };
}

interface Operations {
  markAsRead(id: string): void;
  markAsViewed(id: string): void;
  markAsDismissed(id: string): void;
}

export interface Notification extends Operations {
  notificationItem: NotificationItem;
  isInView: boolean;
}

function clickOf({ url, extras }: ContentCard): Pick<NotificationItem, 'clickBehaviour' | 'url'> {
  const { clickBehaviour } = extras;
  if (clickBehaviour === 'expanded') return { clickBehaviour, url };
  const leadsAway = clickBehaviour === 'newtab' || clickBehaviour === 'redirect';
  return leadsAway && url ? { clickBehaviour, url } : {};
}

function buttonOf({ title, url, extras }: ContentCard): NotificationItem['ctaButton1'] {
  const label = extras.button1Label;
  return url && label ? { label, onPress: () => openLink(url, title) } : undefined;
}

const items = new WeakMap<ContentCard, NotificationItem>();

/** The same one as long as nothing has changed about the card, so that it need not be drawn again. */
const itemOf = (card: ContentCard) => {
  const item = items.get(card) ?? read(card);
  items.set(card, item);
  return item;
};

const read = (card: ContentCard): NotificationItem => ({
  id: card.id,
  icon: card.extras.mobileIcon ?? '',
  title: card.title ?? '',
  description: card.cardDescription ?? '',
  created: new Date(card.created * 1000),
  clicked: card.clicked,
  notRead: !card.clicked,
  viewed: card.viewed,
  expandedText: card.extras.expandedText || card.cardDescription || '',
  imageUrl: card.image,
  label: card.extras.widgetTypeCategory,
  ctaButton1: buttonOf(card),
  ...clickOf(card),
});

/** Makes entries of the list out of cards. What was done once with a card is not done again. */
export const createMapNotification =
  (operations: Operations, idsInView: readonly string[]) =>
  (card: ContentCard): Notification => {
    const notificationItem = itemOf(card);
    return {
      notificationItem,
      isInView: idsInView.includes(card.id),
      markAsRead: (id) => notificationItem.notRead && operations.markAsRead(id),
      markAsViewed: (id) => !notificationItem.viewed && operations.markAsViewed(id),
      markAsDismissed: operations.markAsDismissed,
    };
  };
