import { contractQuery } from '@orl/features/dashboard/data/contractQuery';
import type { ContractData } from '@orl/features/dashboard/data/Inventory';
import { useInventoryVariables } from '@orl/features/dashboard/data/useInventoryVariables';
import { StringifyAsyncStorage } from '@orl/shell/application';
import { useGraphqlClient } from '@orl/shell/graphql';
import { useAppStates, useFeatureToggle } from '@orl/shell/providers';
import { useEffect, useEffectEvent, useState } from 'react';

/** When the agent's package began: null without one, nothing until it is known. */
function useSubscriptionStart(isAsked: boolean) {
  const client = useGraphqlClient();
  const { inventoryVersion, subscriptionVersion, skipReadvertise } = useInventoryVariables();
  const [start, setStart] = useState<string | null>();
  useEffect(() => {
    if (!isAsked) return;
    client
      .query<ContractData>({
        query: contractQuery,
        variables: { inventoryVersion, subscriptionVersion, skipReadvertise },
        fetchPolicy: 'network-only',
      })
      .then(
        ({ subscription }) => setStart(subscription?.[0]?.startDate ?? null),
        () => setStart((known) => known ?? null),
      );
  }, [client, inventoryVersion, subscriptionVersion, skipReadvertise, isAsked]);
  return start;
}

/**
 * Agents whose package began with the new prices see the slides first, and the tip at their credits
 * once those are closed. All others see the tip alone.
 */
export function useRepricing(showSlides?: (isDisplayed: boolean) => void) {
  const { repricingActivation, repricingOnBoardingSubscriptionStartDate: firstDay } =
    useFeatureToggle().featureFlag ?? {};
  const { setDisplayRemainingCreditsTooltip } = useAppStates();
  const start = useSubscriptionStart(!!repricingActivation);
  const isConcerned = !!start && !!firstDay && start >= firstDay;
  const isKnown = !repricingActivation || start !== undefined;

  const decide = useEffectEvent(async () => {
    const { crossListingOnBoardingSlidePromptedV2 } = StringifyAsyncStorage.KEY;
    const wereClosed =
      !isConcerned ||
      (await StringifyAsyncStorage.getItem(crossListingOnBoardingSlidePromptedV2)) === false;
    showSlides?.(!wereClosed);
    setDisplayRemainingCreditsTooltip(wereClosed);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is decided anew when this changes
  useEffect(() => {
    if (isKnown) decide().catch(() => {});
  }, [isKnown, isConcerned]);
}
