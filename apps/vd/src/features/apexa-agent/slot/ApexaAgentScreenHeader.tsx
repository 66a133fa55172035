import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { themedStyles } from '@vd/base/theme/themedStyles';
import type { PlacementSlot } from '@vd/domain/placements/PlacementSlot';
import { type ApexaAgentTabKey, ApexaAgentTabKeys } from '@vd/domain/placements/placementKeys';
import { MRTStationLogo } from '@vd/kit/artwork/places/MRTStationLogo';
import { Text } from '@vd/kit/text/Text';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { getSlotName } from './getSlotName';
import { ListItemImage } from './ListItemImage';
import { TransitPill } from './TransitPill';

interface Props {
  slot: PlacementSlot;
  tabKey: ApexaAgentTabKey;
}

/** What stands below the picture, the price among it, needs so much of a screen. */
const room = 500;

/** Heads the screens about one slot. */
export function ApexaAgentScreenHeader({ slot, tabKey }: Props) {
  const { formatMessage } = useLocalize();
  const styles = useStyles();
  const { height } = useWindowDimensions();
  const name = getSlotName(slot, formatMessage);

  if (slot.transitId) {
    return (
      <View style={styles.station}>
        <View style={styles.texts}>
          <Text type={Text.types.SubHeading} role="heading">
            {name}
          </Text>
          <TransitPill transitColors={slot.transitColors} />
        </View>
        <MRTStationLogo />
      </View>
    );
  }
  const { fullDisplayType } = slot;
  // In Malaysia a place is known with its region.
  const hasRegion = Config.COUNTRY === Countries.My && tabKey !== ApexaAgentTabKeys.Condo;
  return (
    <View>
      <ListItemImage slot={slot} style={{ height: Math.max(56, Math.min(140, height - room)) }} />
      <View style={styles.information}>
        {Config.COUNTRY === Countries.Sg && !!fullDisplayType && (
          <Text type={Text.types.Caption}>{fullDisplayType.toUpperCase()}</Text>
        )}
        <Text type={Text.types.SubHeading} role="heading">
          {[name, hasRegion && slot.regionName].filter(Boolean).join(', ')}
        </Text>
      </View>
    </View>
  );
}

const useStyles = themedStyles(({ spread }) =>
  StyleSheet.create({
    station: { ...spread, gap: 16, padding: 16 },
    texts: { flexShrink: 1, gap: 8 },
    information: { gap: 4, padding: 16 },
  }),
);
