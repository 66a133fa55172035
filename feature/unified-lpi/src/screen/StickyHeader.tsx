import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useUnifiedLPIConfig } from '../state';
import { TitleBar } from './TitleBar';

interface Props {
  isScrolledPast: SharedValue<boolean>;
  /** Whether it takes touches. */
  isInteractive: boolean;
  onLayout: (event: LayoutChangeEvent) => void;
}

/** Takes the place of the page's header once that has scrolled away. */
export function StickyHeader({ isScrolledPast, isInteractive, onLayout }: Props) {
  const { listingMeta } = useUnifiedLPIConfig();
  const fade = useAnimatedStyle(() => ({
    opacity: withTiming(isScrolledPast.value ? 1 : 0, { duration: 150 }),
  }));
  return (
    <Animated.View
      onLayout={onLayout}
      pointerEvents={isInteractive ? 'auto' : 'none'}
      aria-hidden={!isInteractive}
      style={[styles.header, fade]}
    >
      <TitleBar title={listingMeta?.title} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ header: { position: 'absolute', top: 0, left: 0, right: 0 } });
