import type { NewsSubscription, Preferences } from '@vd/state/feedback/NewsSubscription';

interface EmailKind {
  /** Its texts. */
  id: string;
  isOn: (preferences: Preferences) => boolean;
  change: (
    store: NewsSubscription,
    isOn: boolean,
    onSuccess: () => void,
    onFailure: () => void,
  ) => void;
}

/** The market news come daily, weekly or never, so that of their two switches one is on at most. */
export const emailKinds: EmailKind[] = [
  {
    id: 'weekly_summary',
    isOn: ({ agentWeeklySummary }) => agentWeeklySummary === 1,
    change: (store, ...change) => store.updateWeeklySummary(...change),
  },
  {
    id: 'daily_market_news',
    isOn: ({ marketNews }) => marketNews === 'DAILY',
    change: (store, ...change) => store.updateDailyMarketNews(...change),
  },
  {
    id: 'weekly_market_news',
    isOn: ({ marketNews }) => marketNews === 'WEEKLY',
    change: (store, ...change) => store.updateWeeklyMarketNews(...change),
  },
  {
    id: 'new_projects',
    isOn: ({ newProjectsAndLaunches }) => newProjectsAndLaunches === 'WEEKLY',
    change: (store, ...change) => store.updateNewProjectsAndLaunches(...change),
  },
  {
    id: 'partners',
    isOn: ({ promotionalPartnerNews }) => promotionalPartnerNews === 1,
    change: (store, ...change) => store.updatePromotionalPartnerNews(...change),
  },
];
