import { useTranslate } from '@core/i18n';
import { Banner } from '@tessel/banner';
import { Button } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { BuildingsOutline, CalendarDaysOutline, LightBulbSimpleIdeaOutline } from '@tessel/icons';
import { Spinner } from '@tessel/spinner';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import {
  GAUGE_LEVEL_ICON,
  LISTING_INSIGHTS_GAUGE_ICON_HEIGHT,
  LISTING_INSIGHTS_GAUGE_ICON_WIDTH,
  type ListingInsightsCardVariant,
  type ListingInsightsGaugeLevel,
} from '../constants';
import { UnifiedLPITranslation } from '../UnifiedLPITranslation';
import { verdicts } from './verdicts';

export interface ListingInsightsCardProps {
  /** How the listing does; missing until that is known. */
  variant?: ListingInsightsCardVariant;
  competitorsCount?: number;
  dateRangeText: string;
  lastUpdatedText: string;
  /** Given when the rating did not load. */
  onRetry?: () => void;
  onSeeCompetitors?: () => void;
}

const stylesOf = oncePerTheme(({ borderRadius, color, spacing }) =>
  StyleSheet.create({
    card: {
      width: '100%',
      gap: spacing('x4'),
      paddingVertical: spacing('x4'),
      borderRadius: borderRadius('medium'),
      backgroundColor: color('fill/neutral/secondary'),
    },
    inset: { marginHorizontal: spacing('x4') },
    caption: { flexDirection: 'row', alignItems: 'center', gap: spacing('x1') },
    chip: {
      padding: spacing('x1'),
      borderRadius: borderRadius('small-medium'),
      backgroundColor: color('fill/neutral/primary'),
    },
    rating: { gap: spacing('x4') },
    texts: { gap: spacing('x1') },
    line: { flexDirection: 'row', gap: spacing('x2') },
    advice: {
      alignItems: 'flex-start',
      padding: spacing('x3'),
      borderRadius: borderRadius('small'),
      backgroundColor: color('fill/neutral/primary'),
    },
    text: { flex: 1 },
    action: { alignItems: 'flex-start', paddingLeft: spacing('x2') },
  }),
);

/** How the listing does among its competitors. */
export function ListingInsightsCard({
  variant,
  competitorsCount = 0,
  dateRangeText,
  lastUpdatedText,
  onRetry,
  onSeeCompetitors,
}: ListingInsightsCardProps) {
  const styles = stylesOf(useTessel());
  const t = useTranslate(UnifiedLPITranslation.namespace);
  const caption = [
    dateRangeText,
    lastUpdatedText && `${t('breakdown.updated')} ${lastUpdatedText}`,
  ];

  return (
    <View style={styles.card}>
      <View style={[styles.caption, styles.inset]}>
        <View style={styles.chip}>
          <Icon icon={CalendarDaysOutline} width={16} height={16} />
        </View>
        <Text typography="body/xxs" color="text/active/secondary" style={styles.text}>
          {caption.filter(Boolean).join(' · ')}
        </Text>
      </View>
      {!variant && !onRetry && <Spinner size="small" style={styles.inset} />}
      {onRetry && (
        <Banner
          variant="error"
          title={t('health.error_title')}
          primaryAction={{ label: t('error.retry'), onPress: onRetry }}
          style={styles.inset}
        />
      )}
      {variant && <Verdict variant={variant} />}
      {variant && verdicts[variant].level && competitorsCount > 0 && (
        <View style={[styles.line, styles.inset]}>
          <Icon icon={BuildingsOutline} width={20} height={20} />
          <Text typography="body/xs" color="text/active/secondary" style={styles.text}>
            {t('health.competitors', { count: competitorsCount })}
          </Text>
        </View>
      )}
      {onSeeCompetitors && (
        <View style={styles.action}>
          <Button type="link" small onPress={onSeeCompetitors}>
            <Button.Text>{t('health.see_competitors')}</Button.Text>
          </Button>
        </View>
      )}
    </View>
  );
}

function Verdict({ variant }: { variant: ListingInsightsCardVariant }) {
  const styles = stylesOf(useTessel());
  const t = useTranslate(UnifiedLPITranslation.namespace);
  const { level, hasAdvice } = verdicts[variant];
  return (
    <>
      <View style={[styles.rating, styles.inset]}>
        {level && <ListingInsightsGauge level={level} />}
        <View style={styles.texts}>
          <Text typography="label/m">{t(`health.${variant}`)}</Text>
          <Text typography="body/xs" color="text/active/secondary">
            {t(`health.${variant}_info`)}
          </Text>
        </View>
      </View>
      {hasAdvice && (
        <View style={[styles.line, styles.advice, styles.inset]}>
          <Icon icon={LightBulbSimpleIdeaOutline} width={20} height={20} />
          <Text typography="body/xs" style={styles.text}>
            {t(`health.${variant}_advice`)}
          </Text>
        </View>
      )}
    </>
  );
}

interface ListingInsightsGaugeProps {
  level: ListingInsightsGaugeLevel;
  accessibilityLabel?: string;
  testID?: string;
}

const ListingInsightsGauge = ({
  level,
  accessibilityLabel,
  testID = 'listing-insights-gauge',
}: ListingInsightsGaugeProps) => (
  <View
    accessible={!!accessibilityLabel}
    accessibilityLabel={accessibilityLabel || undefined}
    testID={testID}
    style={styles.holder}
  >
    <Icon
      icon={GAUGE_LEVEL_ICON[level]}
      width={LISTING_INSIGHTS_GAUGE_ICON_WIDTH}
      height={LISTING_INSIGHTS_GAUGE_ICON_HEIGHT}
      testID={`${testID}-icon`}
    />
  </View>
);

const styles = StyleSheet.create({ holder: { alignSelf: 'flex-start' } });
