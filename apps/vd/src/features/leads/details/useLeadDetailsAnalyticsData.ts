import { useLocalize } from '@vd/base/locale/useLocalize';
import { formatISODateForCurrentLocale } from '@vd/base/utilities/dates/formatISODateForCurrentLocale';
import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import { LAST_INTEREST_SHOWN_TIME_FORMAT } from '@vd/domain/lead/leadAnalytics';
import { useStore } from '@vd/domain/useStore';
import { LeadDetailsAnalyticMapper } from './LeadDetailsAnalyticMapper';

interface Cta {
  title: string;
  /** Anything but a way to contact the enquirer. */
  otherCTA?: boolean;
}

/** Counts what the agent does with the open lead. */
export function useLeadDetailsAnalyticsData() {
  const { leadsDetailService: details } = useStore();
  const { leadManagementAnalytics } = useAnalytics();
  const { locale } = useLocalize();

  return {
    sendAnalytics(event: string, cta?: Cta) {
      const { leadId, createdOn, consumerEmail, leadInsights } = details.data ?? {};
      const { interestHistory = [], leadQuality } = leadInsights ?? {};
      const [last] = interestHistory;
      const fields = new LeadDetailsAnalyticMapper().map({
        source: details.sourcePage,
        timesEnquired: interestHistory.length,
        leadId,
        leadCreatedTime: createdOn,
        [cta?.otherCTA ? 'otherCtaOnClick' : 'ctaOnClick']: cta?.title,
        lastInterestShown:
          last &&
          formatISODateForCurrentLocale(last.contactDate, LAST_INTEREST_SHOWN_TIME_FORMAT, locale),
        via: last?.contactSource,
        leadQuality: leadQuality?.toLowerCase(),
        email: consumerEmail,
      });
      leadManagementAnalytics.sendAnalytics(event, fields, 'event');
    },
  };
}
