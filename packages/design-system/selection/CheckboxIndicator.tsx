/*
 * Draws the checkbox's square and, inside it, the mark for the current value. The value comes from
 * the checkbox context, so a CheckboxProvider must stand above it. `true` gives a check mark,
 * `'indeterminate'` a bar, and `false` or an absent value an empty box.
 */
import { Surface } from '@tessel/surface';
import { Palette } from '@tessel/theme';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useCheckbox } from './CheckboxProvider';
import { CheckMark } from './CheckMark';
import { useCheckboxIndicator } from './useCheckboxIndicator';

/** The box and its mark. `style` is that of the box. */
export function CheckboxIndicator({ style, testID = 'checkbox-indicator', ...frame }: ViewProps) {
  // `'indeterminate'` is a truthy string, so it gives up the 2-point border just as `true` does.
  const { checked } = useCheckbox();
  return (
    <View {...frame} testID={testID} style={styles.frame}>
      <Surface
        {...useCheckboxIndicator()}
        borderWidth={checked ? undefined : 2}
        style={[styles.box, style]}
      >
        {checked === 'indeterminate' && <View testID="indeterminate-icon" style={styles.bar} />}
        {checked === true && <CheckMark testID="checked-icon" color={Palette.white[100]} />}
      </Surface>
    </View>
  );
}
CheckboxIndicator.displayName = 'Checkbox.Indicator';

const styles = StyleSheet.create({
  frame: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: 20,
    height: 20,
    borderRadius: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  bar: { width: 14, height: 2, borderRadius: 1, backgroundColor: Palette.white[100] },
});
