import { AgentScope, Newest, useAppStateUtils } from '@core/lifecycle';
import { crashReporter } from '@platform/crash-reports';
import { type ContentCard, messaging } from '@platform/messaging';
import { useStore } from '@vd/domain/useStore';
import { useCallback, useEffect, useState } from 'react';
import { filterContentCards } from './filterContentCards';

/** In milliseconds. */
export const MIN_REFRESH_INTERVAL = 60_000;
export const MAX_RETRIES = 3;

const logger =
  (operation: string, log: 'logCardDismissed' | 'logCardClicked' | 'logCardImpression') =>
  (cardId: string) =>
    attempt(operation, () => messaging[log](cardId), { cardId });

const report = (operation: string, error: unknown, extras?: Record<string, unknown>) =>
  crashReporter.captureException(error, {
    tags: { component: 'useBrazeInitializer', feature: 'notification_center', operation },
    extras,
  });

/** Runs a call of the messaging service. Nobody waits for more than its end. */
async function attempt(
  operation: string,
  run: () => Promise<void>,
  extras?: Record<string, unknown>,
) {
  try {
    await run();
  } catch (error) {
    report(operation, error, extras);
  }
}

const logs = {
  onCardDismissed: logger('card_dismissed', 'logCardDismissed'),
  onCardClicked: logger('card_clicked', 'logCardClicked'),
  onCardViewed: logger('card_viewed', 'logCardImpression'),
};

/** Reads the cards whenever there are new ones. What fails is tried again, three times, ever later. */
function followCards(read: () => Promise<void>) {
  let retryCount = 0;
  let retry: ReturnType<typeof setTimeout> | undefined;
  let isOver = false;
  const update = async () => {
    try {
      await read();
      retryCount = 0;
    } catch (error) {
      if (isOver) return;
      if (retryCount === MAX_RETRIES) return report('process_card_updates', error, { retryCount });
      retryCount += 1;
      retry = setTimeout(update, 1000 * retryCount);
    }
  };
  const unsubscribe = messaging.onCards(update);
  return () => {
    isOver = true;
    unsubscribe();
    clearTimeout(retry);
  };
}

/**
 * Keeps the cards of the notification centre fresh while it is on, and counts those not seen yet. Its
 * caller observes the feature flags.
 */
export function useBrazeInitializer(onCards: (cards: ContentCard[]) => void) {
  const isOn = useStore().features.data.DESKORA_NOTIFICATION_CENTER === true;
  const [notificationBadge, setNotificationBadge] = useState<number>();
  const [reads] = useState(() => new Newest());

  const read = useCallback(async () => {
    const isNewest = reads.begin();
    const cards = filterContentCards(await messaging.cards());
    if (!isNewest()) return;
    setNotificationBadge(cards.filter(({ viewed }) => !viewed).length);
    onCards(cards);
  }, [reads, onCards]);

  const refreshNotifications = useCallback(async () => {
    if (isOn) await attempt('refresh_notifications', messaging.requestCards);
  }, [isOn]);

  const loadCachedCards = useCallback(async () => {
    if (isOn) await attempt('load_cached_cards', read);
  }, [isOn, read]);

  useEffect(() => {
    if (!isOn) return;
    const unfollow = followCards(read);
    const refreshing = setInterval(refreshNotifications, MIN_REFRESH_INTERVAL);
    return () => {
      unfollow();
      clearInterval(refreshing);
    };
  }, [isOn, read, refreshNotifications]);

  useAppStateUtils(refreshNotifications);

  useEffect(
    () =>
      AgentScope.add(() => {
        reads.forget();
        setNotificationBadge(undefined);
        onCards([]);
      }),
    [reads, onCards],
  );

  return {
    notificationBadge,
    setNotificationBadge,
    refreshNotifications,
    loadCachedCards,
    ...logs,
  };
}
