/*
 * Passes the agent's name and email to the messaging service and keeps a badge with the number of
 * unread general cards. The listener triggers each count, and a request for cards leads to one
 * only through it.
 */
import { useAppStateUtils } from '@core/lifecycle';
import { useFeatureToggle } from '@orl/base/FeatureToggleContext';
import { BrazeUtils } from '@orl/base/helpers/BrazeUtils';
import { messaging } from '@platform/messaging';
import { useEffect, useState } from 'react';
import { useUser } from './useUser';

/**
 * A failed request is ignored, so the badge keeps its last number.
 */
const requestCards = () => messaging.requestCards().catch(() => {});

/** Tells the messaging service who is signed in, and counts the cards that they have not seen. */
export function useBrazeInitializer() {
  const { wendleUserName, email } = useUser().user ?? {};
  const hasSpecialist = !!useFeatureToggle().featureFlag?.specialistPackage;
  const [notificationBadge, setNotificationBadge] = useState<number>();

  useEffect(() => {
    if (wendleUserName) messaging.changeUser(wendleUserName);
    if (email) messaging.setEmail(email);
  }, [wendleUserName, email]);

  useEffect(() => {
    async function count() {
      const cards = BrazeUtils.filterContentCards({
        cards: await messaging.cards(),
        types: [BrazeUtils.CONTENT_CARD_TYPES.general],
        disableSpecialist: !hasSpecialist,
      });
      setNotificationBadge(BrazeUtils.getUnreadContentCards(cards).length);
    }
    // Listening starts before the request, so that its result cannot arrive unheard. A failed
    // count leaves the badge as it is.
    const unsubscribe = messaging.onCards(() => void count().catch(() => {}));
    requestCards();
    return unsubscribe;
  }, [hasSpecialist]);

  useAppStateUtils(requestCards);

  return { notificationBadge, setNotificationBadge };
}
