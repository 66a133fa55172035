import { useTranslate } from '@core/i18n';
import { links } from '@platform/links';
import { Banner } from '@tessel/banner';
import { Button } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { InfoCircleTooltipOutline } from '@tessel/icons';
import { Spinner } from '@tessel/spinner';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { Pressable, StyleSheet, View } from 'react-native';
import { OverviewCards } from '../constants';
import { getRelativeTimeFromNow } from '../dates';
import { DatePickerButton } from '../period/DatePickerButton';
import {
  useReloadNumbers,
  useUnifiedLPIConfig,
  useUnifiedLPINavigation,
  useUnifiedLPIUIState,
} from '../state';
import { UnifiedLPITranslation } from '../UnifiedLPITranslation';
import { TooltipBubble } from './TooltipBubble';
import { UnifiedLPIProgressBar } from './UnifiedLPIProgressBar';
import { useAnchoredTooltip } from './useAnchoredTooltip';
import { useBreakdownProgressBarData } from './useBreakdownProgressBarData';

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
            <Text typography="label/m">{total.toLocaleString()}</Text>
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
