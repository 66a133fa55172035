import { MapMarker, type MapPoint } from '@platform/map';
import { useState } from 'react';
import { View } from 'react-native';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { ListingPin } from './ListingPin';
import { MapPin } from './MapPin';

interface Props {
  coordinate: MapPoint;
  numberOfListings: number;
  isSelected?: boolean;
  /** Without it the marker only shows. */
  onPress?: () => void;
}

const bottomCentre = { x: 0.5, y: 1 };

export function ListingMarker({ coordinate, numberOfListings, isSelected, onPress }: Props) {
  const translate = useAgentsTranslation();
  // Redrawing markers is costly, and they stay as they are once they are drawn.
  const [isDrawn, setDrawn] = useState(false);
  const pinSize = isSelected ? { width: 46, height: 52 } : { width: 28, height: 32 };
  return (
    <MapMarker
      // A change of the selection needs another marker.
      key={`${coordinate.latitude}-${coordinate.longitude}-${isSelected}`}
      coordinate={coordinate}
      anchor={bottomCentre}
      zIndex={isSelected ? 21 : 20}
      tracksViewChanges={!isDrawn}
      onPress={onPress}
      testID="listing-marker"
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={translate('map_marker', { count: numberOfListings })}
    >
      <View onLayout={() => setDrawn(true)}>
        {numberOfListings > 1 ? (
          <MapPin text={String(numberOfListings)} isSelected={isSelected} />
        ) : (
          <ListingPin {...pinSize} />
        )}
      </View>
    </MapMarker>
  );
}
