import type {
  ListingCard as ListingCardData,
  ListingCluster,
} from '@core/services/marketplace-bff';
import { ListingCard } from '@feature/agent-profile/kit/listings/ListingCard';
import { type MapHandle, MapView } from '@platform/map';
import { RoundButton } from '@tessel/button';
import {
  CrossedLargeCloseOutline,
  MinimizeArrowShrinkOutline,
  MinusSmallOutline,
  PlusAddSmallOutline,
  type TesselIcon,
} from '@tessel/icons';
import { useLabels } from '@tessel/labels';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { type RefObject, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Region } from '../../../areas/regions';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { useProfileNavigation } from '../../../useProfileNavigation';
import { type ActiveListingsFilter, inRegion, SINGAPORE_CAMERA } from '../ActiveListingsFilter';
import { activeListingClustersActionAtom } from '../activeListingsAtoms';
import { RegionChoice } from '../RegionChoice';
import { ListingMarker } from './ListingMarker';
import { regionOf, visibleArea } from './visibleArea';

interface Props {
  clusters: ListingCluster[];
  activeRegion: Pick<Region, 'code' | 'id'>;
  /** The agent has moved the map, or chosen another region. */
  onRegionChange: (filter: ActiveListingsFilter) => void;
  onMapReady: (filter: ActiveListingsFilter) => void;
  onMarkerPress: (listingId: number) => void;
  selectedListing?: ListingCardData;
  onActiveListingPress: () => void;
  onActiveListingClose: () => void;
}

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    screen: { flex: 1 },
    region: { position: 'absolute', left: spacing('x4'), flexDirection: 'row' },
    controls: { position: 'absolute', right: spacing('x4') },
    card: { position: 'absolute', left: spacing('x4'), flexDirection: 'row', gap: spacing('x2') },
  }),
);

export function ActiveListingsFullMap({
  clusters,
  activeRegion,
  onRegionChange,
  onMapReady,
  onMarkerPress,
  selectedListing,
  onActiveListingPress,
  onActiveListingClose,
}: Props) {
  const tessel = useTessel();
  const styles = stylesOf(tessel);
  const margin = tessel.spacing('x4');
  const { close } = useLabels();
  const insets = useSafeAreaInsets();
  const map = useRef<MapHandle>(null);
  const filter = useAtomValue(activeListingClustersActionAtom);
  const [initialRegion] = useState(() => regionOf(filter));
  const { getBounds, onZoomIn, mapControls } = useMapControls(map);
  const shownArea = useRef<string>(undefined);
  const areaOf = ({ sw, ne }: ActiveListingsFilter) => `${sw} ${ne}`;

  const begin = async () => {
    if (!map.current) return;
    const shown = await getBounds(map.current);
    shownArea.current = areaOf(shown);
    onMapReady(shown);
  };
  const follow = async () => {
    if (!map.current || !shownArea.current) return;
    const shown = await getBounds(map.current);
    // Maps also tell of the area with which they begin.
    if (areaOf(shown) === shownArea.current) return;
    shownArea.current = areaOf(shown);
    onRegionChange(shown);
  };

  const chooseRegion = (regionCode: string) => {
    const next = inRegion(filter, regionCode);
    map.current?.animateToRegion(regionOf(next));
    onRegionChange(next);
  };

  return (
    <View style={styles.screen}>
      <MapView
        ref={map}
        style={styles.screen}
        initialRegion={initialRegion}
        onMapReady={begin}
        onRegionChangeComplete={follow}
        testID="active-listings-map"
      >
        {clusters.map(({ lat, lng, noOfListings, listingId }) => (
          <ListingMarker
            key={`${lat}-${lng}`}
            coordinate={{ latitude: lat, longitude: lng }}
            numberOfListings={noOfListings}
            isSelected={!!listingId && listingId === selectedListing?.id}
            onPress={() => (listingId ? onMarkerPress(listingId) : onZoomIn({ lat, lng }))}
          />
        ))}
      </MapView>
      <View style={[styles.region, { top: insets.top + margin }]}>
        <RegionChoice regionCode={activeRegion.code} onRegionChange={chooseRegion} />
      </View>
      <MapControls controls={mapControls} style={[styles.controls, { top: insets.top + margin }]} />
      {selectedListing && (
        <View style={[styles.card, { bottom: insets.bottom + margin }]}>
          <ListingCard {...selectedListing} onPress={onActiveListingPress} />
          <RoundButton small accessibilityLabel={close} onPress={onActiveListingClose}>
            <CrossedLargeCloseOutline />
          </RoundButton>
        </View>
      )}
    </View>
  );
}

interface MapControlsProps {
  controls?: MapControl[];
  style?: StyleProp<ViewStyle>;
}

function MapControls({ controls, style }: MapControlsProps) {
  const gap = useTessel().spacing('x3');
  const translate = useAgentsTranslation();
  if (!controls) return null;
  return (
    <View style={[styles.column, { gap }, style]}>
      {controls.map(({ id, icon: Icon, onPress }) => (
        <RoundButton
          key={id}
          type="primary"
          onPress={onPress}
          accessibilityLabel={translate(`map_${id.replace('-', '_')}`)}
        >
          <Icon />
        </RoundButton>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', justifyContent: 'center' } });

interface MapControl {
  id: string;
  icon: TesselIcon;
  onPress: () => void;
}

/** Moves a map, and reads the filter for what it shows. The map itself tells when it has moved. */
function useMapControls(map: RefObject<MapHandle | null>) {
  const navigation = useProfileNavigation();
  const filter = useAtomValue(activeListingClustersActionAtom);

  const getBounds = async (handle: MapHandle): Promise<ActiveListingsFilter> => {
    const area = await visibleArea(handle);
    return { ...filter, ...area, zoom: Math.round(area.zoom) };
  };

  const zoomBy = async (step: number, point?: { lat?: number; lng?: number }) => {
    const camera = await map.current?.getCamera();
    if (!camera) return;
    const { latitude, longitude } = camera.center;
    map.current?.animateCamera({
      ...camera,
      heading: 0,
      pitch: 0,
      zoom: Math.max(1, (camera.zoom ?? SINGAPORE_CAMERA.zoom) + step),
      center: { latitude: point?.lat ?? latitude, longitude: point?.lng ?? longitude },
    });
  };
  const onZoomIn = (point?: { lat?: number; lng?: number }) => zoomBy(1, point);
  const onZoomOut = () => zoomBy(-1);

  const mapControls: MapControl[] = [
    { id: 'minimize', icon: MinimizeArrowShrinkOutline, onPress: () => navigation.goBack() },
    { id: 'zoom-in', icon: PlusAddSmallOutline, onPress: () => onZoomIn() },
    { id: 'zoom-out', icon: MinusSmallOutline, onPress: onZoomOut },
  ];
  return { getBounds, onZoomIn, onZoomOut, mapControls };
}
