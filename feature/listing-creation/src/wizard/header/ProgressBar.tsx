import { useTessel } from '@tessel/theme';
import { Animated, Dimensions, View } from 'react-native';
import { Screen } from '../../base/Screen';

const fullWidth = Dimensions.get('window').width;
const width = new Animated.Value(0);
let target: number | undefined;

/** How far the agent is through the steps. The header of the wizard shows it. */
export function ProgressBar() {
  const { color, spacing } = useTessel();
  return (
    <View style={{ height: spacing('x1'), backgroundColor: color('fill/inactive/primary') }}>
      <Animated.View
        testID="test-progress-bar"
        style={{ width, height: '100%', backgroundColor: color('fill/success/primary') }}
      />
    </View>
  );
}

export function resetProgressBar() {
  target = undefined;
  width.setValue(0);
}

/** Moves the bar to a step. From the gallery on, it runs one step ahead: full at the preview. */
export function animateProgressBar(screens: readonly string[], currentScreen: string) {
  const index = screens.indexOf(currentScreen);
  if (index < 0) return;

  const gallery = screens.indexOf(Screen.Gallery);
  const steps = gallery >= 0 && index >= gallery ? index + 1 : index;
  const toValue = (fullWidth / screens.length) * steps;
  if (toValue === target) return;

  target = toValue;
  Animated.timing(width, { toValue, duration: 500, useNativeDriver: false }).start();
}
