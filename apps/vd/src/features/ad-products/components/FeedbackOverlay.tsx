import { Icon } from '@tessel/icon';
import type { TesselIcon } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { Colors } from '@vd/base/theme/Colors';
import { injectViewId } from '@vd/kit/injectViewId';
import { Loader } from '@vd/kit/Loader';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

const SHOWN_FOR = 8000;

export interface FeedbackOverlayProps {
  icon?: TesselIcon;
  text: string;
  /** Fades by itself after a while, for good. */
  animated?: boolean;
  /** Shows that something is under way, in place of the icon. */
  isLoader?: boolean;
}

/** A badge in the middle of its parent. What lies beneath can still be touched. */
export function FeedbackOverlay({ icon, text, animated, isLoader }: FeedbackOverlayProps) {
  const { spacing } = useTessel();
  const opacity = useSharedValue(1);

  useEffect(() => {
    if (!animated) return undefined;
    opacity.value = withDelay(SHOWN_FOR, withTiming(0, { duration: 500 }));
    return () => cancelAnimation(opacity);
  }, [animated, opacity]);

  const fade = useAnimatedStyle(() => ({ opacity: opacity.value }));

  return (
    <Animated.View style={[styles.overlay, fade]}>
      <Surface
        {...injectViewId('feedback-overlay-loading')}
        backgroundColor="fill/active/tertiary"
        borderRadius="medium"
        elevation="soft/down/medium"
        style={[styles.badge, { gap: spacing('x2'), padding: spacing('x4') }]}
      >
        {isLoader && <Loader size="large" color={Colors.white} />}
        {!isLoader && icon && (
          <Icon icon={icon} width={40} height={40} color="icon/active/tertiary" />
        )}
        <Text
          {...injectViewId('feedback-overlay-text')}
          typography="label/l"
          color="text/active/tertiary"
          numberOfLines={1}
        >
          {text}
        </Text>
      </Surface>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    zIndex: 2,
    height: '100%',
    maxWidth: '90%',
    alignSelf: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  badge: { alignItems: 'center' },
});
