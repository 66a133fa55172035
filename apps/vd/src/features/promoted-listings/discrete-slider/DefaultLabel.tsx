import { StyleSheet, Text } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

/** What a slider tells its label. The positions move on their own, without another drawing. */
export interface SliderLabelProps {
  oneMarkerValue?: number;
  twoMarkerValue?: number;
  oneMarkerLeftPosition?: SharedValue<number>;
  twoMarkerLeftPosition?: SharedValue<number>;
  oneMarkerPressed?: boolean;
  twoMarkerPressed?: boolean;
}

/** The value of each marker, above it. */
export const DefaultLabel = (label: SliderLabelProps) => (
  <>
    <ValueBox
      value={label.oneMarkerValue}
      position={label.oneMarkerLeftPosition}
      isPressed={label.oneMarkerPressed}
    />
    <ValueBox
      value={label.twoMarkerValue}
      position={label.twoMarkerLeftPosition}
      isPressed={label.twoMarkerPressed}
    />
  </>
);

interface ValueBoxProps {
  value?: number;
  position?: SharedValue<number>;
  isPressed?: boolean;
}

function ValueBox({ value, position, isPressed }: ValueBoxProps) {
  const followed = useAnimatedStyle(() => ({
    transform: [{ translateX: (position?.value ?? 0) - 25 }],
  }));
  if (!Number.isFinite(value)) return null;
  return (
    <Animated.View style={[styles.box, isPressed && styles.pressed, followed]}>
      <Text style={styles.value}>{value}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    bottom: '100%',
    minWidth: 50,
    padding: 8,
    backgroundColor: '#F1F1F1',
  },
  pressed: { borderWidth: 2, borderColor: '#999999' },
  value: { fontSize: 11, textAlign: 'center' },
});
