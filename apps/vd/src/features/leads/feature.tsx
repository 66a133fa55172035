import { lazyScreen } from '@core/navigation';
import type { Feature } from '@vd/base/navigation/Feature';
import { LeadsPlaceholder } from '@vd/domain/home/LeadsPlaceholder';
import { leadRoutes } from './leadRoutes';

export const leads = {
  routes: leadRoutes,
  texts: { en: () => import('./texts/en'), th: () => import('./texts/th') },
  widgets: {
    // The ways to reach an enquirer need much code.
    LeadManagement: lazyScreen(
      async () => (await import('./widget/LeadManagement')).LeadManagement,
      <LeadsPlaceholder />,
    ),
    LeadManagementEmpty: lazyScreen(
      async () => (await import('./widget/LeadManagementEmpty')).LeadManagementEmpty,
    ),
  },
} satisfies Feature;
