import { Icon } from '@tessel/icon';
import { StyleSheet, View } from 'react-native';
import {
  GAUGE_LEVEL_ICON,
  LISTING_INSIGHTS_GAUGE_ICON_HEIGHT,
  LISTING_INSIGHTS_GAUGE_ICON_WIDTH,
  type ListingInsightsGaugeLevel,
} from '../constants';

interface Props {
  level: ListingInsightsGaugeLevel;
  accessibilityLabel?: string;
  testID?: string;
}

export const ListingInsightsGauge = ({
  level,
  accessibilityLabel,
  testID = 'listing-insights-gauge',
}: Props) => (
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
