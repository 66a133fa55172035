import { BadgeSmall } from '@tessel/badge';
import { Card } from '@tessel/card';
import { Placeholder as Bar } from '@tessel/placeholder';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { formatPrice, numberWithCommas } from '@vd/base/utilities/numbers';
import noCondo from '@vd/kit/artwork/packed/noCondo.svg';
import { EmptyState } from '@vd/kit/empty-state/EmptyState';
import { memo, type ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { ProspectCardData } from './prospectCard';

interface Props {
  properties: readonly ProspectCardData[];
  isLoading: boolean;
  onLoadMore: () => void;
  /** Below the last card. */
  footer: ReactElement | null;
}

/** The homes that were found. */
export function ResultsList({ properties, isLoading, onLoadMore, footer }: Props) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <FlatList
      data={properties}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <PropertyCard data={item} />}
      ItemSeparatorComponent={() => <View style={{ height: spacing('x3') }} />}
      contentContainerStyle={[styles.list, { padding: spacing('x4') }]}
      onEndReached={onLoadMore}
      onEndReachedThreshold={0.5}
      ListFooterComponent={footer}
      ListEmptyComponent={
        isLoading ? (
          <Placeholder />
        ) : (
          <View style={styles.empty}>
            <EmptyState
              imageSource={noCondo}
              title={formatMessage({ id: 'canvasser.results.no_prospects' })}
              body={formatMessage({ id: 'canvasser.results.try_adjusting' })}
            />
          </View>
        )
      }
      initialNumToRender={10}
      maxToRenderPerBatch={10}
      updateCellsBatchingPeriod={50}
      windowSize={10}
      removeClippedSubviews
      showsVerticalScrollIndicator={false}
    />
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1 },
  empty: { flex: 1, justifyContent: 'center' },
});

interface PropertyCardProps {
  data: ProspectCardData;
}

/** A home whose owner may sell, and what a sale would bring. */
const PropertyCard = memo(({ data }: PropertyCardProps) => {
  const { title, subtitle, badge, estimatedGains: gains, currentValue, lastSold } = data;
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const facts = [
    data.bedrooms && formatMessage({ id: 'canvasser.results.bedrooms' }, { count: data.bedrooms }),
    data.bathrooms &&
      formatMessage({ id: 'canvasser.results.bathrooms' }, { count: data.bathrooms }),
    data.floorArea > 0 && `${numberWithCommas(data.floorArea)} sqft`,
    data.leaseType,
  ];
  // The service may know the share without the amount.
  const percentage = gains && Math.round(gains.percentage * 10) / 10;
  return (
    <Card style={{ gap: spacing('x3') }}>
      <View style={[propertyCardStyles.spread, { gap: spacing('x2') }]}>
        <View style={propertyCardStyles.grow}>
          <Text typography="label/m">{title}</Text>
          {!!subtitle && (
            <Text typography="body/xs" color="text/active/secondary">
              {subtitle}
            </Text>
          )}
        </View>
        {!!badge && (
          <BadgeSmall color="neutral">
            <BadgeSmall.Text>{badge}</BadgeSmall.Text>
          </BadgeSmall>
        )}
      </View>
      <Text typography="body/xs">{facts.filter(Boolean).join(' · ')}</Text>
      <View style={[propertyCardStyles.spread, { gap: spacing('x4') }]}>
        <View style={propertyCardStyles.grow}>
          <Text typography="caption/xs" color="text/active/secondary">
            {formatMessage({ id: 'canvasser.results.value' })}
          </Text>
          <Text typography="label/m">{formatPrice(currentValue) || '-'}</Text>
        </View>
        <View style={propertyCardStyles.grow}>
          <Text typography="caption/xs" color="text/active/secondary">
            {formatMessage({ id: 'canvasser.results.gains' })}
          </Text>
          <Text
            typography="label/m"
            color={gains?.isPositive ? 'text/success/primary' : 'text/active/primary'}
          >
            {percentage === undefined ? '-' : `${signOf(percentage)}${Math.abs(percentage)}%`}
          </Text>
          {gains && (
            <Text typography="caption/xs">
              {`${signOf(gains.absoluteValue)}${formatPrice(Math.abs(gains.absoluteValue))}`}
            </Text>
          )}
        </View>
      </View>
      {lastSold && (
        <Text typography="caption/xs" color="text/active/secondary">
          {formatMessage(
            { id: 'canvasser.results.last_sold' },
            { year: lastSold.year, price: formatPrice(lastSold.amount) },
          )}
        </Text>
      )}
    </Card>
  );
});
PropertyCard.displayName = 'PropertyCard';

const signOf = (value: number) => (value > 0 ? '+' : value < 0 ? '-' : '');

const propertyCardStyles = StyleSheet.create({
  spread: { flexDirection: 'row', alignItems: 'flex-start' },
  grow: { flex: 1 },
});

/** Stands where a card will appear. */
function Placeholder() {
  const { color, spacing } = useTessel();
  const backgroundColor = color('fill/neutral/primary');
  return (
    <Surface
      aria-busy
      backgroundColor="fill/neutral/secondary"
      borderColor="border/active/secondary"
      borderWidth={1}
      borderRadius="large"
      elevation="soft/down/small"
      style={[placeholderStyles.card, { gap: spacing('x3'), padding: spacing('x4') }]}
    >
      <Bar width={211} height={22} style={{ backgroundColor }} />
      <Bar width="100%" height={22} style={{ backgroundColor }} />
    </Surface>
  );
}

const placeholderStyles = StyleSheet.create({ card: { minHeight: 288 } });
