import type { ContentCard } from '@platform/messaging';
import { BrazeContext } from '@vd/domain/notifications/BrazeContext';
import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useMemo, useState } from 'react';
import { useBrazeInitializer } from './useBrazeInitializer';

/** Holds the cards of the notification centre for every screen. */
export const BrazeProvider = observer(({ children }: PropsWithChildren) => {
  const [contentCards, setContentCards] = useState<ContentCard[]>([]);
  const [isLoading, setLoading] = useState(false);
  const {
    notificationBadge,
    refreshNotifications,
    onCardDismissed,
    onCardClicked,
    onCardViewed,
    ...service
  } = useBrazeInitializer(setContentCards);

  const operations = useMemo(() => {
    const mark = (id: string, state: Partial<ContentCard>) =>
      setContentCards((cards) =>
        cards.map((card) => (card.id === id ? { ...card, ...state } : card)),
      );
    return {
      async refreshCards() {
        setLoading(true);
        await refreshNotifications();
        setLoading(false);
      },
      async handleDismissCard(id: string) {
        await onCardDismissed(id);
        setContentCards((cards) => cards.filter((card) => card.id !== id));
      },
      async handleCardClicked(id: string) {
        await onCardClicked(id);
        mark(id, { clicked: true });
      },
      async handleCardViewed(id: string) {
        await onCardViewed(id);
        mark(id, { viewed: true });
      },
    };
  }, [refreshNotifications, onCardDismissed, onCardClicked, onCardViewed]);

  return (
    <BrazeContext.Provider
      value={{
        contentCards,
        setContentCards,
        isLoading,
        notificationBadge,
        ...service,
        ...operations,
      }}
    >
      {children}
    </BrazeContext.Provider>
  );
});
