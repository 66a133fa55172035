import { formatNumber } from '@core/i18n/format';
import type { PerformanceListing } from '@core/services/agent-insights';
import { Divider } from '@tessel/divider';
import { Icon } from '@tessel/icon';
import { ChevronRightSmallFill, PinLocationOutline } from '@tessel/icons';
import { TesselImage } from '@tessel/image';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useLocalize } from '../useLocalize';
import { ListingFallbackImage } from './ListingFallbackImage';

interface Props {
  item: PerformanceListing;
  onPress: (item: PerformanceListing) => void;
}

const stylesOf = oncePerTheme(({ spacing, color, borderRadius, cardBorderRadius }) =>
  StyleSheet.create({
    card: {
      marginHorizontal: spacing('x4'),
      marginBottom: spacing('x3'),
      borderWidth: 1,
      borderColor: color('border/active/secondary'),
      borderRadius: borderRadius(cardBorderRadius()),
      backgroundColor: color('fill/neutral/secondary'),
    },
    listing: { flexDirection: 'row', gap: spacing('x3'), padding: spacing('x3') },
    thumbnail: {
      width: 72,
      height: 72,
      borderRadius: borderRadius('small'),
      overflow: 'hidden',
    },
    texts: { flex: 1, gap: spacing('x1'), justifyContent: 'center' },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing('x1') },
    text: { flex: 1 },
    metrics: {
      flexDirection: 'row',
      flexWrap: 'wrap', // a number that is cut short reads as a smaller one
      justifyContent: 'space-between',
      gap: spacing('x2'),
      padding: spacing('x3'),
    },
  }),
);

/** How one listing did. The list has thousands of them, so that one draws only when it changes. */
export const PerformanceListingCard = memo(({ item, onPress }: Props) => {
  const styles = stylesOf(useTessel());
  const { formatMessage } = useLocalize();
  const { listingId, propertyName, district, image, impression, views, leads } = item;
  const hasMetrics = [impression, views, leads].some((metric) => metric != null);

  return (
    <View style={styles.card}>
      <Pressable
        accessibilityRole="button"
        testID={`performance-listing-card-${listingId}`}
        onPress={() => onPress(item)}
        style={styles.listing}
      >
        <View style={styles.thumbnail}>
          {image?.url ? (
            <TesselImage src={image.url} recyclingKey={image.url} objectFit="cover" />
          ) : (
            <ListingFallbackImage />
          )}
        </View>
        <View style={styles.texts}>
          <View style={styles.row}>
            <Text typography="label/s" numberOfLines={1} style={styles.text}>
              {propertyName}
            </Text>
            <Icon icon={ChevronRightSmallFill} />
          </View>
          {!!district && (
            <View style={styles.row}>
              <Icon
                icon={PinLocationOutline}
                color="icon/active/secondary"
                width={16}
                height={16}
              />
              <Text
                typography="body/xs"
                color="text/active/secondary"
                numberOfLines={1}
                style={styles.text}
              >
                {district}
              </Text>
            </View>
          )}
        </View>
      </Pressable>
      {hasMetrics && (
        <>
          <Divider />
          <View style={styles.metrics}>
            <MetricBadge
              label={formatMessage({ id: 'card.metric.impressions' })}
              value={impression}
            />
            <Divider isVertical />
            <MetricBadge label={formatMessage({ id: 'card.metric.views' })} value={views} />
            <Divider isVertical />
            <MetricBadge label={formatMessage({ id: 'card.metric.leads' })} value={leads} />
          </View>
        </>
      )}
    </View>
  );
});
PerformanceListingCard.displayName = 'PerformanceListingCard';

interface MetricBadgeProps {
  label: string;
  value?: number | null;
}

/** One number of a listing. */
const MetricBadge = ({ label, value }: MetricBadgeProps) => (
  <Text typography="body/xxs" color="text/active/secondary" numberOfLines={1}>
    {`${label}: `}
    <Text typography="caption/s">{formatNumber(value) || '—'}</Text>
  </Text>
);
