import { useLabels } from '@tessel/labels';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { getSpinnerSize } from './getSpinnerSize';
import { getSpinnerType } from './getSpinnerType';
import type { SpinnerProps } from './Spinner';

/** A browser turns it by itself: the app does nothing for a frame, and starts without the code of animations. */
export function Spinner({ size, color, style, testID = 'tessel-spinner', ...view }: SpinnerProps) {
  const tessel = useTessel();
  const { box, stroke } = getSpinnerSize(size);
  const { bg, fill } = getSpinnerType(color);
  return (
    <View
      accessible
      role="progressbar"
      aria-label={useLabels().loading}
      {...view}
      testID={testID}
      style={[
        style,
        styles.turning,
        {
          width: box,
          height: box,
          borderRadius: box / 2,
          borderWidth: stroke,
          borderColor: tessel.color(bg),
          borderTopColor: tessel.color(fill),
        },
      ]}
    />
  );
}
Spinner.displayName = 'Spinner';

const turning = {
  animationKeyframes: { from: { transform: 'rotate(0deg)' }, to: { transform: 'rotate(360deg)' } },
  animationDuration: '1s',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as ViewStyle;

const styles = StyleSheet.create({ turning });
