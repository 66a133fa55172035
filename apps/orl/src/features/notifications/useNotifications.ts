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
  /** The cards of this visit: each fetch brings all of them again. */
  const [seen] = useState(() => new Set<string>());

  /** Says whether the number at the tab still counts one of them. */
  async function see(cards: ContentCard[]) {
    const unseen = cards.filter(({ id }) => !seen.has(id));
    for (const { id } of unseen) seen.add(id);
    await Promise.all(unseen.map(({ id }) => messaging.logCardImpression(id)));
    return unseen.some(({ viewed }) => !viewed);
  }

  const fetchCards = useEffectEvent(async () => {
    const isNewest = fetches.begin();
    try {
      const cards = BrazeUtils.filterContentCards({
        cards: await messaging.cards(),
        types: [BrazeUtils.CONTENT_CARD_TYPES.general],
        disableSpecialist: !hasSpecialist,
      });
      if (!isNewest()) return false;
      setNotifications(cards);
      return isFocused && (await see(cards));
    } catch (error) {
      errorReporter.reportHandledException(error);
      return false;
    }
  });

  useEffect(() => {
    if (!isFocused) return;
    // Cards that came while another screen was open are seen only now.
    seen.clear();
    fetchCards().then(requestCards);
  }, [isFocused, seen]);
  useEffect(
    () =>
      messaging.onCards(async () => {
        if (await fetchCards()) requestCards();
      }),
    [],
  );

  async function refresh() {
    setRefreshing(true);
    seen.clear();
    await requestCards();
    setRefreshing(false);
  }

  return { notifications, isRefreshing, refresh };
}
