import { Tip } from '@tessel/tip';
import { Platform } from '@vd/base/theme/Platform';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { injectViewId } from '@vd/kit/injectViewId';
import { useEffect, useState } from 'react';
import { Pressable } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { placeTooltip, type Target } from './placeTooltip';

export interface TooltipBubbleProps {
  text: string;
  target: Target;
  isClosing?: boolean;
  onPress: () => void;
}

const fade = { duration: 100, easing: Easing.ease };

export function TooltipBubble({ text, target, isClosing, onPress }: TooltipBubbleProps) {
  const { tooltipStyle } = useTheme();
  const [size, setSize] = useState({ width: 0, height: 0 });
  const { left, translateX, translateY } = placeTooltip(target, size);
  const overlap = Platform.SizeScale(13);

  /** 0 when it is hidden, 1 when it stands in its place. */
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = withTiming(isClosing ? 0 : 1, fade);
  }, [isClosing, progress]);

  const sliding = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [
      { translateX: translateX * progress.value },
      { translateY: translateY * progress.value },
    ],
  }));
  const pointing = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [
      { translateX: target.pageX * progress.value },
      { translateY: translateY * progress.value },
      { rotate: '45deg' },
      { translateY: -overlap },
    ],
  }));

  return (
    <Pressable
      style={tooltipStyle.container}
      onPress={onPress}
      {...injectViewId('tooltip-touchable-container')}
    >
      <Animated.View
        accessibilityLiveRegion="polite"
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        style={[tooltipStyle.tooltip, { left }, sliding]}
      >
        <Tip text={text} />
      </Animated.View>
      <Animated.View style={[tooltipStyle.chevron, pointing]} />
    </Pressable>
  );
}
