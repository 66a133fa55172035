import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { Platform, useTheme } from '@vd/shell/theme';
import { useState } from 'react';
import { Pressable } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { placeTooltip, type Target } from './placeTooltip';

interface Props {
  text: string;
  target: Target;
  /** 0 when it is hidden, 1 when it stands in its place. */
  progress: SharedValue<number>;
  onPress: () => void;
}

export function TooltipBubble({ text, target, progress, onPress }: Props) {
  const { tooltipStyle } = useTheme();
  const [size, setSize] = useState({ width: 0, height: 0 });
  const { left, translateX, translateY } = placeTooltip(target, size);
  const overlap = Platform.SizeScale(13);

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
        <Text style={tooltipStyle.text}>{text}</Text>
      </Animated.View>
      <Animated.View style={[tooltipStyle.chevron, pointing]} />
    </Pressable>
  );
}
