import type { NewsSubscription, Preferences } from '@vd/state/feedback/NewsSubscription';

interface EmailKind {
  /** Its texts. */
  id: string;
  isOn: (preferences: Preferences) => boolean;
  /** The operation that changes it. */
  update: Extract<keyof NewsSubscription, `update${string}`>;
}

/** The market news come daily, weekly or never, so that of their two switches one is on at most. */
export const emailKinds: EmailKind[] = [
  {
    id: 'weekly_summary',
    isOn: ({ agentWeeklySummary }) => agentWeeklySummary === 1,
    update: 'updateWeeklySummary',
  },
  {
    id: 'daily_market_news',
    isOn: ({ marketNews }) => marketNews === 'DAILY',
    update: 'updateDailyMarketNews',
  },
  {
    id: 'weekly_market_news',
    isOn: ({ marketNews }) => marketNews === 'WEEKLY',
    update: 'updateWeeklyMarketNews',
  },
  {
    id: 'new_projects',
    isOn: ({ newProjectsAndLaunches }) => newProjectsAndLaunches === 'WEEKLY',
    update: 'updateNewProjectsAndLaunches',
  },
  {
    id: 'partners',
    isOn: ({ promotionalPartnerNews }) => promotionalPartnerNews === 1,
    update: 'updatePromotionalPartnerNews',
  },
];
