import { useTranslate } from '@core/i18n';
import { formatNumber } from '@core/i18n/format';
import { succeededOr } from '@core/result';
import type { ViewsBreakdown } from '@core/services/agent-insights';
import { links } from '@platform/links';
import { Banner } from '@tessel/banner';
import { Button } from '@tessel/button';
import { Icon } from '@tessel/icon';
import {
  BubbleMessageAnnotationExclamationMarkAlertTooltipOutline,
  DocumentWithLinesListPageFileOutline,
  EmailOutline,
  ImagesOutline,
  InfoCircleTooltipOutline,
  LargeFloorPlatesOutline,
  MapOutline,
  PhoneOutline,
  SharerightOutline,
  StarOutline,
  type TesselIcon,
} from '@tessel/icons';
import { ProgressBar } from '@tessel/progress-bar';
import { Spinner } from '@tessel/spinner';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { Pressable, StyleSheet, View } from 'react-native';
import { OverviewCards } from '../constants';
import { getRelativeTimeFromNow } from '../dates';
import { DatePickerButton } from '../period/DatePickerButton';
import {
  useLeadSplitResult,
  useOverviewResult,
  useReloadNumbers,
  useUnifiedLPIConfig,
  useUnifiedLPINavigation,
  useUnifiedLPIUIState,
  useViewsBreakdownResult,
} from '../state';
import { UnifiedLPITranslation } from '../UnifiedLPITranslation';
import { TooltipBubble } from './TooltipBubble';
import { useAnchoredTooltip } from './useAnchoredTooltip';

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    breakdown: { gap: spacing('x4') },
    apart: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      justifyContent: 'space-between',
      gap: spacing('x2'),
    },
    titles: { flexShrink: 1 },
    title: { flexDirection: 'row', alignItems: 'center', gap: spacing('x1') },
    rows: { gap: spacing('x4') },
    button: { width: '50%' },
  }),
);

/** What the views or the leads are made of. */
export function Breakdown() {
  const styles = stylesOf(useTessel());
  const t = useTranslate(UnifiedLPITranslation.namespace);
  const { listingId, listingMeta, locale } = useUnifiedLPIConfig();
  const { navigateToLeads } = useUnifiedLPINavigation();
  const { selectedCard, lpiData } = useUnifiedLPIUIState();
  const { result, total, rows } = useBreakdownProgressBarData();
  const reload = useReloadNumbers();
  const { anchor, container, trigger } = useAnchoredTooltip();

  // Impressions have no parts.
  const metric = selectedCard === OverviewCards.Leads ? 'leads' : 'views';
  const listingUrl = listingMeta?.listingUrl;
  const actions = {
    leads: navigateToLeads && (() => navigateToLeads(listingId)),
    views: listingUrl && (() => links.open(listingUrl)),
  };
  const act = actions[metric];

  return (
    <View {...container} collapsable={false} style={styles.breakdown}>
      <View style={styles.apart}>
        <View style={styles.titles}>
          <View style={styles.title}>
            <Text typography="label/m">{t(`breakdown.${metric}_title`)}</Text>
            <Pressable
              {...trigger}
              accessibilityRole="button"
              aria-label={t('breakdown.about')}
              hitSlop={12}
            >
              <Icon icon={InfoCircleTooltipOutline} width={20} height={20} />
            </Pressable>
          </View>
          {!!lpiData?.ingestedAt && (
            <Text typography="caption/xs" color="text/active/secondary">
              {t('breakdown.updated')}{' '}
              <Text typography="caption/s" color="text/active/secondary">
                {getRelativeTimeFromNow(lpiData.ingestedAt, locale)}
              </Text>
            </Text>
          )}
        </View>
        <DatePickerButton />
      </View>
      {result?.status === 'failure' && (
        <Banner
          variant="error"
          title={t('numbers.error_title')}
          primaryAction={{ label: t('error.retry'), onPress: reload }}
        />
      )}
      {result?.status === 'success' && (
        <>
          <View style={styles.apart}>
            <Text typography="caption/m" color="text/active/secondary">
              {t(`breakdown.${metric}_total`)}
            </Text>
            <Text typography="label/m">{formatNumber(total)}</Text>
          </View>
          <View style={styles.rows}>
            {rows.map((row) => (
              <UnifiedLPIProgressBar key={row.label} {...row} />
            ))}
          </View>
        </>
      )}
      {(!result || result.status === 'loading') && <Spinner size="small" />}
      {act && (
        <Button type="secondary" onPress={act} style={styles.button}>
          <Button.Text typography="label/m">{t(`breakdown.${metric}_open`)}</Button.Text>
        </Button>
      )}
      {anchor && <TooltipBubble anchor={anchor} text={t(`breakdown.${metric}_info`)} />}
    </View>
  );
}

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
function useBreakdownProgressBarData() {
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
      total: formatNumber(count),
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

interface UnifiedLPIProgressBarProps {
  label: string;
  icon: TesselIcon;
  percentage: number;
  percentageLabel: string;
  total: string | number;
}

function UnifiedLPIProgressBar({
  label,
  icon,
  percentage,
  percentageLabel,
  total,
}: UnifiedLPIProgressBarProps) {
  const gap = { gap: useTessel().spacing('x1') };
  return (
    <View style={gap}>
      <ProgressBar percentage={percentage} aria-label={label} />
      <View style={[styles.row, styles.apart, gap]}>
        <View style={[styles.row, styles.label, gap]}>
          <Icon icon={icon} width={16} height={16} />
          <Text typography="caption/xs" numberOfLines={1} style={styles.label}>
            {label}
          </Text>
        </View>
        <View style={[styles.row, gap]}>
          <Text typography="label/xs" color="text/active/secondary">
            {percentageLabel}
          </Text>
          <Text typography="label/s">{total}</Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  apart: { justifyContent: 'space-between' },
  label: { flexShrink: 1 },
});
