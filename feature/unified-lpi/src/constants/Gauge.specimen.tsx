import { Icon } from '@tessel/icon';
import { View } from 'react-native';
import {
  GAUGE_LEVEL_ICON,
  LISTING_INSIGHTS_GAUGE_ICON_HEIGHT,
  LISTING_INSIGHTS_GAUGE_ICON_WIDTH,
} from './GAUGE_LEVEL_ICON';

export const Levels = () => (
  <View style={{ flexDirection: 'row', gap: 16 }}>
    {Object.entries(GAUGE_LEVEL_ICON).map(([level, icon]) => (
      <Icon
        key={level}
        icon={icon}
        width={LISTING_INSIGHTS_GAUGE_ICON_WIDTH}
        height={LISTING_INSIGHTS_GAUGE_ICON_HEIGHT}
      />
    ))}
  </View>
);
