import { AnalyticsString } from '@orl/base/constants/AnalyticsString';
import { t } from '@orl/base/texts/t';
import { Analytics } from '@orl/domain/analytics/Analytics';
import type { ActivityGroup } from './useCreditReferences';

const { event, eventAction, eventCategory, eventLabel, eventSource } = AnalyticsString;

const log = (label: keyof typeof eventLabel, details: Record<string, unknown>) =>
  Analytics.logEvent(event.creditReportingFilter, {
    eventCategory: eventCategory.searchCreditReporting,
    eventAction: eventAction.creditReportingFilter,
    eventLabel: eventLabel[label],
    eventSource: eventSource.creditReporting,
    creditReporting: details,
  });

const named = (code: number, name = '') => (code === 0 ? t('all') : `${code}:${name}`);

export const trackListingId = (listingId: string | null) =>
  log('creditReportingListingId', { credit_reporting_search_listingid: listingId });

export const trackActivity = ({ id, title }: ActivityGroup) =>
  log('creditReportingActivities', { credit_reporting_activities: named(id, title) });

export const trackCreditType = (item: string, index: number) =>
  log('creditReportingCreditType', { credit_reporting_credit_type: named(index, item) });

interface Chosen {
  listingId: string | null;
  activity: ActivityGroup[];
  activityIndices: number[];
  creditTypes: string[];
  creditTypeIndex: number;
}

export function trackFilterAction(chosen: Chosen) {
  const { listingId, activity, activityIndices, creditTypes, creditTypeIndex } = chosen;
  const titleOf = (code: number) => activity.find(({ id }) => id === code)?.title;
  log('creditReportingFilter', {
    credit_reporting_search_listingid: listingId,
    credit_reporting_activities: [...activityIndices]
      .sort((a, b) => a - b)
      .map((code) => named(code, titleOf(code)))
      .join(),
    credit_reporting_credit_type: named(creditTypeIndex, creditTypes[creditTypeIndex]),
  });
}
