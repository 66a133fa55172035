import { useTranslate } from '@core/i18n';
import { succeededOr } from '@core/result';
import type { ViewsBreakdown } from '@core/services/agent-insights';
import {
  BubbleMessageAnnotationExclamationMarkAlertTooltipOutline,
  DocumentWithLinesListPageFileOutline,
  EmailOutline,
  ImagesOutline,
  LargeFloorPlatesOutline,
  MapOutline,
  PhoneOutline,
  SharerightOutline,
  StarOutline,
  type TesselIcon,
} from '@tessel/icons';
import { OverviewCards } from '../constants';
import {
  useLeadSplitResult,
  useOverviewResult,
  useUnifiedLPIUIState,
  useViewsBreakdownResult,
} from '../state';
import { UnifiedLPITranslation } from '../UnifiedLPITranslation';
import type { UnifiedLPIProgressBarProps } from './UnifiedLPIProgressBar';

interface Part {
  labelKey: string;
  icon: TesselIcon;
  count: number;
}

/** What a visitor can look at and do. */
const viewParts: Record<keyof ViewsBreakdown['summary'], Omit<Part, 'count'>> = {
  totalGalleryCount: { labelKey: 'breakdown.gallery', icon: ImagesOutline },
  totalFloorPlanCount: { labelKey: 'breakdown.floor_plan', icon: LargeFloorPlatesOutline },
  totalDescriptionCount: {
    labelKey: 'breakdown.description',
    icon: DocumentWithLinesListPageFileOutline,
  },
  totalMapCount: { labelKey: 'breakdown.map', icon: MapOutline },
  totalShortlistCount: { labelKey: 'breakdown.shortlist', icon: StarOutline },
  totalShareCount: { labelKey: 'breakdown.share', icon: SharerightOutline },
};

const message = BubbleMessageAnnotationExclamationMarkAlertTooltipOutline;

/** The ways in which a lead comes, with the sources that the service has for each. */
const leadParts = [
  { labelKey: 'breakdown.whatsapp', icon: message, sources: ['WHATSAPP', 'WHATSAPP2'] },
  { labelKey: 'breakdown.call', icon: PhoneOutline, sources: ['CALL', 'PHONE_REVEAL'] },
  { labelKey: 'breakdown.email', icon: EmailOutline, sources: ['EMAIL'] },
  { labelKey: 'breakdown.sms', icon: message, sources: ['SMS'] },
];
const knownSources = leadParts.flatMap(({ sources }) => sources);

/** What the chosen metric is made of. The result is that of the requests behind it. */
export function useBreakdownProgressBarData() {
  const t = useTranslate(UnifiedLPITranslation.namespace);
  const isLeads = useUnifiedLPIUIState().selectedCard === OverviewCards.Leads;
  const overviewResult = useOverviewResult();
  const overview = succeededOr(overviewResult, null);
  const breakdownResult = useViewsBreakdownResult();
  const leadsResult = useLeadSplitResult();
  const leads = succeededOr(leadsResult, null);
  const summary = succeededOr(breakdownResult, null)?.summary;
  // The shares are of a total that comes with the overview.
  const viewsResult = overview ? breakdownResult : overviewResult;

  const total = (isLeads ? leads?.totalLeads : overview?.totalViews) ?? 0;
  const parts = isLeads ? partsOfLeads(leads?.sourceDistribution) : partsOfViews(summary);
  const rows = parts.map(({ labelKey, icon, count }): UnifiedLPIProgressBarProps => {
    const percentage = total ? Math.min(Math.round((100 * count) / total), 100) : 0;
    return {
      label: t(labelKey),
      icon,
      percentage,
      percentageLabel: `${percentage}%`,
      total: count.toLocaleString(),
    };
  });
  return { result: isLeads ? leadsResult : viewsResult, total, rows };
}

const partsOfViews = (summary?: ViewsBreakdown['summary']) =>
  (Object.keys(viewParts) as (keyof typeof viewParts)[]).map((name) => ({
    ...viewParts[name],
    count: summary?.[name] ?? 0,
  }));

function partsOfLeads(distribution: { source: string; count: number }[] = []): Part[] {
  const countOf = (isCounted: (source: string) => boolean) =>
    distribution.reduce((sum, { source, count }) => (isCounted(source) ? sum + count : sum), 0);
  const others = countOf((source) => !knownSources.includes(source));
  return [
    ...leadParts.map(({ sources, ...part }) => ({
      ...part,
      count: countOf((source) => sources.includes(source)),
    })),
    ...(others ? [{ labelKey: 'breakdown.other', icon: message, count: others }] : []),
  ];
}
