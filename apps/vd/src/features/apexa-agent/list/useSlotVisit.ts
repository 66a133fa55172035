import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useStore } from '@vd/shell/hooks';
import { useCallback, useEffect } from 'react';
import type { ApexaAgentTabKey } from '../placementKeys';
import { APEXA_AGENT_ONBOARDING_STACK } from '../routes';
import { apexaAgentOf } from '../store/apexaAgentOf';

export interface SlotVisit {
  tabKey?: ApexaAgentTabKey;
  /** The place that a link names. */
  query?: string;
  objectId?: string;
}

/** What happens when the agent comes to the placements. Each opening brings parameters of its own. */
export function useSlotVisit(params?: SlotVisit) {
  const app = useStore();
  const store = apexaAgentOf(app);
  const navigation = useNavigation<{ navigate(route: string): void }>();

  // The rank of a listing looks slots up in the same store, and others book meanwhile.
  useFocusEffect(
    useCallback(() => {
      store.refresh();
      if (!store.apexaAgentMenuData) store.fetchApexaAgentTypes();
      app.balanceCredit.fetchCreditInfo();
    }, [store, app]),
  );

  useEffect(() => {
    const { appState } = app;
    if (appState.hasApexaAgentOnboardingShown || appState.isAutomationMode) return;
    if (store.tabs.length === 0) return;
    appState.hasApexaAgentOnboardingShown = true;
    navigation.navigate(APEXA_AGENT_ONBOARDING_STACK);
  }, [app, store, navigation]);

  useEffect(() => {
    const { tabKey, query = '', objectId } = params ?? {};
    const index = store.tabs.findIndex((tab) => tab.tabKey === tabKey);
    if (!tabKey || index < 0) return;
    store.changeIndex(index);
    if (!objectId) return;
    store.searchText = query;
    store.searchQuery({
      text: query,
      tabKey,
      objectId: String(objectId),
      isTextBasedSearch: !!query,
    });
  }, [params, store]);
}
