import { Icon } from '@tessel/icon';
import { HomeOpenHouseOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View, type ViewProps } from 'react-native';
import {
  BADGE_HEIGHT,
  BADGE_MIN_WIDTH,
  HOME_ICON_SIZE,
  MarkerCategory,
  NOTCH_HALF_WIDTH,
  NOTCH_HEIGHT,
} from '../constants';
import type { CompetingMarker } from './CompetingListingsData';

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    pin: { alignItems: 'center' },
    body: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing('x1'),
      paddingHorizontal: spacing('x2'),
      paddingVertical: spacing('x1'),
      elevation: 4,
      boxShadow: [{ offsetX: 0, offsetY: 4, blurRadius: 4, color: '#282C2E1F' }],
    },
    badges: { flexDirection: 'row', gap: 2 },
    badge: {
      height: BADGE_HEIGHT,
      minWidth: BADGE_MIN_WIDTH,
      alignItems: 'center',
      justifyContent: 'center',
    },
    notch: {
      borderTopWidth: NOTCH_HEIGHT,
      borderLeftWidth: NOTCH_HALF_WIDTH,
      borderRightWidth: NOTCH_HALF_WIDTH,
      borderColor: 'transparent',
    },
  }),
);

const PinBadge = ({ children }: ViewProps) => {
  const tessel = useTessel();
  return (
    <Surface
      backgroundColor="fill/neutral/tertiary"
      borderRadius={tessel.badgeBorderRadius()}
      style={stylesOf(tessel).badge}
    >
      {children}
    </Surface>
  );
};

/** Says what the listings of a block cost. */
export function PricePin({ marker, isSelected }: { marker: CompetingMarker; isSelected: boolean }) {
  const tessel = useTessel();
  const styles = stylesOf(tessel);
  const { id, category, listings, priceRangeLabel } = marker;
  const isOwn = category === MarkerCategory.OwnBlock;
  const background = isSelected ? 'fill/static/secondary' : 'fill/neutral/secondary';

  return (
    <View testID={`price-pin-${id}`} style={styles.pin}>
      <Surface
        backgroundColor={background}
        borderRadius={tessel.popoverBorderRadius()}
        style={styles.body}
      >
        {(isOwn || listings.length > 1) && (
          <View style={styles.badges}>
            {isOwn && (
              <PinBadge>
                <Icon
                  icon={HomeOpenHouseOutline}
                  color="icon/active/primary"
                  width={HOME_ICON_SIZE}
                  height={HOME_ICON_SIZE}
                />
              </PinBadge>
            )}
            {listings.length > 1 && (
              <PinBadge>
                <Text typography="caption/s" color="text/active/secondary">
                  {listings.length}
                </Text>
              </PinBadge>
            )}
          </View>
        )}
        <Text
          typography="caption/xs"
          color={isSelected ? 'text/active/tertiary' : 'text/active/primary'}
          numberOfLines={1}
        >
          {priceRangeLabel}
        </Text>
      </Surface>
      <View style={[styles.notch, { borderTopColor: tessel.color(background) }]} />
    </View>
  );
}
