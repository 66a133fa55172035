import { succeededOr } from '@core/result';
import { type MapHandle, MapView } from '@platform/map';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useAtom, useAtomValue } from 'jotai';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ActiveListingsFilter } from '../ActiveListingsFilter';
import {
  activeListingClustersActionAtom,
  activeListingClustersResultAtom,
} from '../activeListingsAtoms';
import { ListingMarker } from './ListingMarker';
import { regionOf, visibleArea } from './visibleArea';

export interface SmallMapHandle {
  /** Marks the listings that a filter lets through, within what the map shows. */
  show: (filter: ActiveListingsFilter) => void;
}

interface Props {
  ref: Ref<SmallMapHandle>;
  onPress: () => void;
}

const stylesOf = oncePerTheme(({ borderRadius }) =>
  StyleSheet.create({
    map: { height: 200, borderRadius: borderRadius('medium'), overflow: 'hidden' },
  }),
);

/** Where the agent's listings are. It stays still, and follows the large map. */
export function SmallMap({ ref, onPress }: Props) {
  const styles = stylesOf(useTessel());
  const [filter, filterClusters] = useAtom(activeListingClustersActionAtom);
  const [isPlaced, setPlaced] = useState(false);
  const map = useRef<MapHandle>(null);
  const [initialRegion] = useState(() => regionOf(filter));
  const shownCorner = useRef(filter.sw);

  const show = async (next: ActiveListingsFilter) => {
    // A map that cannot say what it shows keeps the area it had.
    const area = map.current && (await visibleArea(map.current).catch(() => null));
    if (area) shownCorner.current = area.sw;
    filterClusters({ ...next, ...area });
    setPlaced(true);
  };
  useImperativeHandle(ref, () => ({ show }));

  useEffect(() => {
    if (filter.sw === shownCorner.current) return;
    shownCorner.current = filter.sw;
    map.current?.animateToRegion(regionOf(filter), 0);
  }, [filter]);

  return (
    <MapView
      ref={map}
      style={styles.map}
      initialRegion={initialRegion}
      // The page around the map scrolls.
      scrollEnabled={false}
      zoomEnabled={false}
      onMapReady={() => show(filter)}
      onPress={onPress}
      testID="active-listings-small-map"
    >
      {isPlaced && <Markers onPress={onPress} />}
    </MapView>
  );
}

/** Their first reader asks for them: not before the map knows what it shows. */
function Markers({ onPress }: Pick<Props, 'onPress'>) {
  const clusters = useAtomValue(activeListingClustersResultAtom);
  return succeededOr(clusters, []).map(({ lat, lng, noOfListings }, position) => (
    <ListingMarker
      // biome-ignore lint/suspicious/noArrayIndexKey: two markers may stand on one place
      key={`${position}-${lat}-${lng}`}
      coordinate={{ latitude: lat, longitude: lng }}
      numberOfListings={noOfListings}
      // Android does not tell the map of a touch on a marker.
      onPress={onPress}
    />
  ));
}
