/*
 * Draws a radio's ring, with a dot in it when the radio is chosen. Both share one colour, taken
 * from the state of the surrounding Radio, without which useRadio throws.
 */
import { useTessel } from '@tessel/theme';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { itemIconColor } from './itemColors';
import { useRadio } from './RadioProvider';

export function RadioIndicator({ style, ...frame }: ViewProps) {
  const radio = useRadio();
  const color = useTessel().color(itemIconColor(radio));
  // The ring's stroke reaches from 8 to 10, exactly the edge of the view box; the dot ends at 6,
  // leaving a gap of 2.
  return (
    <View {...frame} style={[styles.frame, style]}>
      <Svg width={20} height={20} viewBox="0 0 20 20">
        <Circle cx={10} cy={10} r={9} fill="none" stroke={color} strokeWidth={2} />
        {radio.checked && <Circle cx={10} cy={10} r={6} fill={color} />}
      </Svg>
    </View>
  );
}
RadioIndicator.displayName = 'RadioGroup.Radio.Indicator';

const styles = StyleSheet.create({
  frame: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
});
