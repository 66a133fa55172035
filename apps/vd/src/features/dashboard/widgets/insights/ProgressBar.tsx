import { useTheme } from '@vd/shell/theme';
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

const timing = { duration: 200, easing: Easing.inOut(Easing.ease) };

/** Fills from where it is to a share in percent. */
export function ProgressBar({ progress }: { progress: number }) {
  const { insightStyle } = useTheme();
  const share = useSharedValue(0);
  useEffect(() => {
    share.value = withTiming(progress, timing);
  }, [progress, share]);
  const filled = useAnimatedStyle(() => ({ width: `${share.value}%` }));
  return (
    <View accessible role="progressbar" aria-valuenow={progress} style={insightStyle.track}>
      <Animated.View style={[insightStyle.fill, filled]} />
    </View>
  );
}
