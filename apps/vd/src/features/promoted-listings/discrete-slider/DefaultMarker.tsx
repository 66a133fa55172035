import { injectViewId } from '@vd/kit/injectViewId';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { markerColor } from './sliderStyles';

export interface MarkerProps {
  enabled?: boolean;
  pressed?: boolean;
  markerStyle?: StyleProp<ViewStyle>;
  pressedMarkerStyle?: StyleProp<ViewStyle>;
  disabledMarkerStyle?: StyleProp<ViewStyle>;
}

/** The circle that the finger moves. It grows under it. */
export const DefaultMarker = ({
  enabled = true,
  pressed = false,
  markerStyle,
  pressedMarkerStyle,
  disabledMarkerStyle,
}: MarkerProps) => (
  <View
    {...injectViewId('default-marker')}
    style={[
      styles.marker,
      enabled ? markerStyle : [styles.disabled, disabledMarkerStyle],
      enabled && pressed && [styles.pressed, pressedMarkerStyle],
    ]}
  />
);

const styles = StyleSheet.create({
  marker: { width: 12, height: 12, borderRadius: 6, backgroundColor: markerColor },
  pressed: { width: 20, height: 20, borderRadius: 10 },
  disabled: { backgroundColor: '#D3D3D3' },
});
