import { MapMarker, type MapPoint } from '@platform/map';
import { Text } from '@tessel/text';
import { useEffect, useState } from 'react';
import type { ViewProps } from 'react-native';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { ListingPin } from './ListingPin';
import { MapPinContainer } from './MapPinContainer';

interface Props {
  coordinate: MapPoint;
  numberOfListings: number;
  isSelected?: boolean;
  /** Without it the marker only shows. */
  onPress?: () => void;
}

const bottomCentre = { x: 0.5, y: 1 };

/** An iPhone may show nothing of a marker that stops being redrawn sooner. */
const DRAWING_MS = 500;

/** What a map has once drawn stays as it is: another look needs another marker. */
export const ListingMarker = (props: Props) => (
  <Marker key={`${props.numberOfListings}-${props.isSelected}`} {...props} />
);

function Marker({ coordinate, numberOfListings, isSelected, onPress }: Props) {
  const translate = useAgentsTranslation();
  // Redrawing markers is costly, and they stay as they are once they are drawn.
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setDrawn(true), DRAWING_MS);
    return () => clearTimeout(timer);
  }, []);

  const pinSize = isSelected ? { width: 46, height: 52 } : { width: 28, height: 32 };
  return (
    <MapMarker
      coordinate={coordinate}
      anchor={bottomCentre}
      zIndex={isSelected ? 21 : 20}
      tracksViewChanges={!isDrawn}
      onPress={onPress}
      testID="listing-marker"
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={translate('map_marker', { count: numberOfListings })}
    >
      {numberOfListings > 1 ? (
        <MapPin text={String(numberOfListings)} isSelected={isSelected} />
      ) : (
        <ListingPin {...pinSize} />
      )}
    </MapMarker>
  );
}

interface MapPinProps extends Pick<ViewProps, 'onLayout'> {
  text: string;
  isSelected?: boolean;
}

/** Stands for several listings, and says for how many. */
function MapPin({ text, isSelected, onLayout }: MapPinProps) {
  const size = isSelected ? 52 : 32;
  return (
    <MapPinContainer color="fill/brand/blue" height={size} width={size} onLayout={onLayout}>
      <Text typography={isSelected ? 'label/l' : 'label/s'} color="text/active/tertiary">
        {text}
      </Text>
    </MapPinContainer>
  );
}
