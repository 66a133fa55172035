/*
 * Shows a passing message above the footer and tells its owner when it has gone. Toast mounts
 * Message only while visible, so each showing starts with fresh timers and a fresh animation.
 * Message does not hide itself for good: the owner must set visible to false in onDismiss.
 */
import { Alert } from '@tessel/alert';
import { useTessel } from '@tessel/theme';
import { type ReactElement, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props {
  message: string;
  isFailure?: boolean;
  /** Stands before the message. */
  icon: ReactElement;
  visible: boolean;
  /** Called when the toast has left by itself. */
  onDismiss: () => void;
  duration?: number;
}

/** The buttons beneath stay free: after a failure the agent presses again. */
const footerHeight = 88;
const DISTANCE = 50;
/**
 * Used for both movements and for the timing of onDismiss, so the callback comes as the sinking
 * ends.
 */
const motion = { duration: 300 };

/** A short message that rises from the bottom, and sinks again after a while. */
export const Toast = ({ visible, ...toast }: Props) => (visible ? <Message {...toast} /> : null);

function Message({ message, isFailure, icon, onDismiss, duration = 3000 }: Omit<Props, 'visible'>) {
  const { spacing } = useTessel();
  const { bottom } = useSafeAreaInsets();
  const presence = useSharedValue(0);

  // The duration includes the rising: with 3000 ms the toast rises for 300, stands for 2700, then
  // sinks until 3300.
  useEffect(() => {
    presence.value = withTiming(1, motion);
    const leaving = setTimeout(() => {
      presence.value = withTiming(0, motion);
    }, duration);
    const end = setTimeout(onDismiss, duration + motion.duration);
    // Hiding the toast early clears both timers, so onDismiss is not called for a toast that its
    // owner took away.
    return () => {
      clearTimeout(leaving);
      clearTimeout(end);
    };
  }, [duration, onDismiss, presence]);

  // At presence 0 the toast is transparent and 50 lower; at 0.5 it is half visible and 25 lower;
  // at 1 it stands in place.
  const style = useAnimatedStyle(() => ({
    opacity: presence.value,
    transform: [{ translateY: DISTANCE * (1 - presence.value) }],
  }));
  return (
    <Animated.View style={[styles.place, { bottom: bottom + footerHeight + spacing('x2') }, style]}>
      <Alert color={isFailure ? 'red' : 'dark'} style={styles.row}>
        {icon}
        <Alert.Layout>
          <Alert.Layout.BodyText typography="body/s">{message}</Alert.Layout.BodyText>
        </Alert.Layout>
      </Alert>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 16, right: 16, zIndex: 9999 },
  row: { alignItems: 'center' },
});
