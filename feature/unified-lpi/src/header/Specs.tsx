import { Icon } from '@tessel/icon';
import {
  BathOutline,
  BedOutline,
  MaidRoomOutline,
  ParkingOutline,
  RulerOutline,
  type TesselIcon,
} from '@tessel/icons';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import type { LpiListingMeta } from '../data/mapResponseToListingMeta';

type SpecName = 'beds' | 'baths' | 'extraRooms' | 'parkingSpots' | 'floorArea';

const icons: Record<SpecName, TesselIcon> = {
  beds: BedOutline,
  baths: BathOutline,
  extraRooms: MaidRoomOutline,
  parkingSpots: ParkingOutline,
  floorArea: RulerOutline,
};

/** Between two groups stands a line. */
const groups: SpecName[][] = [['beds', 'baths'], ['extraRooms'], ['parkingSpots'], ['floorArea']];

const stylesOf = oncePerTheme(({ color, spacing }) =>
  StyleSheet.create({
    line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing('x3') },
    group: { flexDirection: 'row', gap: spacing('x2') },
    spec: { flexDirection: 'row', alignItems: 'center', gap: spacing('x1') },
    divider: {
      width: 1,
      height: 12,
      marginHorizontal: spacing('x1'),
      backgroundColor: color('fill/neutral/primary'),
    },
  }),
);

/** The rooms and the size of the home. */
export function Specs({ listing }: { listing: LpiListingMeta }) {
  const styles = stylesOf(useTessel());
  const shown = groups
    .map((names) => names.filter((name) => listing[name]))
    .filter(({ length }) => length > 0);

  return (
    <View style={styles.line}>
      {shown.map((names, index) => (
        <View key={names.join()} style={styles.group}>
          {index > 0 && <View style={styles.divider} />}
          {names.map((name) => (
            <View key={name} style={styles.spec}>
              <Icon icon={icons[name]} width={16} height={16} />
              <Text typography="body/xs">{listing[name]}</Text>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}
