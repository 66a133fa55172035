import { Newest } from '@core/lifecycle';
import { errorReporter } from '@orl/shell/analytics/errorReporter';
import { BrazeUtils } from '@orl/shell/helpers/BrazeUtils';
import { useFeatureToggle } from '@orl/shell/providers';
import { type ContentCard, messaging } from '@platform/messaging';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

/** Asks the service; `onCards` brings the answer, here and to the number at the tab. */
const requestCards = () => messaging.requestCards().catch(errorReporter.reportHandledException);

/** The operator's messages to the agent, and notes which of them the agent has had before their eyes. */
export function useNotifications() {
  const isFocused = useIsFocused();
  const hasSpecialist = !!useFeatureToggle().featureFlag?.specialistPackage;
  /** Nothing until they are known. */
  const [notifications, setNotifications] = useState<ContentCard[]>();
  const [isRefreshing, setRefreshing] = useState(false);
  const [fetches] = useState(() => new Newest());

  const fetchCards = useEffectEvent(async () => {
    const isNewest = fetches.begin();
    try {
      const cards = BrazeUtils.filterContentCards({
        cards: await messaging.cards(),
        types: [BrazeUtils.CONTENT_CARD_TYPES.general],
        disableSpecialist: !hasSpecialist,
      });
      if (!isNewest()) return;
      setNotifications(cards);
      if (!isFocused) return;
      await Promise.all(cards.map(({ id }) => messaging.logCardImpression(id)));
    } catch (error) {
      errorReporter.reportHandledException(error);
    }
  });

  useEffect(() => {
    // Cards that came while another screen was open are seen only now.
    if (isFocused) fetchCards().then(requestCards);
  }, [isFocused]);
  useEffect(() => messaging.onCards(() => fetchCards()), []);

  async function refresh() {
    setRefreshing(true);
    await requestCards();
    setRefreshing(false);
  }

  return { notifications, isRefreshing, refresh };
}
