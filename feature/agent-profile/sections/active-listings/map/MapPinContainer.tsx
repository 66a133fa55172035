import { type ColorToken, useTessel } from '@tessel/theme';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Svg, { Path } from 'react-native-svg';

interface Props extends ViewProps {
  color: ColorToken;
  height?: number;
  width?: number;
}

/** A pin with room for content above its tip. */
export function MapPinContainer({
  color,
  height = 38,
  width = 38,
  style,
  children,
  ...view
}: Props) {
  return (
    <View {...view} style={[styles.pin, { height, width }, style]}>
      <Svg width={width} height={height} viewBox="0 0 38 38">
        <Path d="M19 38 14 33.25A17 17 0 1 1 24 33.25Z" fill={useTessel().color(color)} />
      </Svg>
      {children && <View style={styles.content}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  pin: {
    borderRadius: 9999,
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 3.84,
    elevation: 5,
  },
  content: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    bottom: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
