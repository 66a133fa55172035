import { lazyScreen } from '@core/navigation';
import type { Feature } from '@orl/base/navigation/Feature';
import {
  LEAD_DETAILS,
  LEAD_FILTER,
  LEAD_INTEREST_SHOWN_HISTORY,
} from '@orl/base/navigation/routeNames';
import { leadTexts } from './texts';

export const leads: Feature = {
  texts: leadTexts,
  screens: {
    [LEAD_FILTER]: {
      screen: lazyScreen(async () => (await import('./filters/LeadFilter')).LeadFilter),
    },
    [LEAD_DETAILS]: {
      screen: lazyScreen(
        async () => (await import('./details/LeadDetailsScreen')).LeadDetailsScreen,
      ),
    },
    [LEAD_INTEREST_SHOWN_HISTORY]: {
      screen: lazyScreen(
        async () =>
          (await import('./details/history/LeadInterestShownHistory')).LeadInterestShownHistory,
      ),
    },
  },
};
