/*
 * Shows that something is being waited for, either in place or, as `Progress.Dialog`, on a card in
 * a modal. The indicator stacks the dots, an icon and a text, and runs one timer that reports back
 * after two seconds. The dots share a single animated clock, from which each derives its own
 * opacity.
 */
import { Colors } from '@orl/base/theme/Colors';
import { Modal } from '@platform/modal';
import { useLabels } from '@tessel/labels';
import { withStaticProperties } from '@tessel/theme';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  style?: StyleProp<ViewStyle>;
  /** Off: only what stands below the dots. */
  indicator?: boolean;
  icon?: ReactNode;
  text?: ReactNode;
  indicatorSize?: number;
  indicatorColor?: string;
  /** Called once, two seconds after it has come. */
  onAnimationFinished?: () => void;
}

/**
 * In milliseconds, counted from the mount of the indicator.
 */
const firstShow = 2000;

/** Something is on its way. */
function Indicator({
  style,
  indicator = true,
  icon,
  text,
  indicatorSize = 10,
  indicatorColor = Colors.tintColor,
  onAnimationFinished,
}: Props) {
  // An effect event sees the props of the latest render, so the timer calls the current callback
  // although its effect runs only on mount.
  const finish = useEffectEvent(() => onAnimationFinished?.());
  useEffect(() => {
    const timer = setTimeout(() => finish(), firstShow);
    // An indicator that goes away before the two seconds are over never calls back.
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={[styles.column, style]}>
      {indicator && <Dots size={indicatorSize} color={indicatorColor} />}
      {icon}
      {text}
    </View>
  );
}
Indicator.displayName = 'Progress';

interface DialogProps extends Props {
  visible: boolean;
  transparent?: boolean;
}

/**
 * Whatever is not meant for the modal goes on to the indicator, including `style`, which therefore
 * applies to the column inside the card.
 */
const Dialog = ({ visible, transparent = true, ...indicator }: DialogProps) => (
  <Modal visible={visible} transparent={transparent}>
    <View style={[styles.column, styles.screen]}>
      <View style={styles.card}>
        <Indicator {...indicator} />
      </View>
    </View>
  </Modal>
);
Dialog.displayName = 'Progress.Dialog';

/**
 * Callers use `Progress` itself as the indicator and `Progress.Dialog` as the modal.
 */
export const Progress = withStaticProperties(Indicator, { Dialog });

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center' },
  screen: { flex: 1 },
  card: { padding: 24, borderRadius: 10, elevation: 3, backgroundColor: Colors.white },
});

interface DotsProps {
  size: number;
  color: string;
}

/** One round of the clock, at whose points each dot is as bright as its row says. */
const points = [0, 100, 200, 300];
/**
 * The second dot, for example, is at 0.2 until the clock reads 100, at 0.6 at 150 and at 1 at 200.
 * The rows have to differ, since each one joined is also the key of its dot.
 */
const dots = [
  [0.2, 1, 0.2, 0.2],
  [0.2, 0.2, 1, 0.2],
  [0.2, 0.2, 0.2, 1],
];

/** Three dots that light up one after the other. */
function Dots({ size, color }: DotsProps) {
  // The initialiser function keeps one clock for the life of the component instead of making a new
  // one on each render.
  const [clock] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // The clock covers its 300 units in 500 ms, so a dot peaks about every 167 ms. As the loop has
    // no end, it must not count as an interaction, or work that waits for interactions to finish
    // would be held up.
    const round = Animated.timing(clock, {
      toValue: 300,
      duration: 500,
      easing: Easing.linear,
      useNativeDriver: true,
      isInteraction: false,
    });
    const turning = Animated.loop(round);
    turning.start();
    // Without this the loop would go on after the dots are gone.
    return () => turning.stop();
  }, [clock]);

  // Everything scales with the size: 12 gives a radius of 6 and a margin of 4, hence 8 between
  // neighbours.
  const dot = {
    width: size,
    height: size,
    borderRadius: size / 2,
    margin: size / 3,
    backgroundColor: color,
  };
  return (
    <View role="progressbar" aria-label={useLabels().loading} style={dotsStyles.row}>
      {dots.map((outputRange) => (
        <Animated.View
          key={outputRange.join()}
          style={[dot, { opacity: clock.interpolate({ inputRange: points, outputRange }) }]}
        />
      ))}
    </View>
  );
}

const dotsStyles = StyleSheet.create({ row: { flexDirection: 'row' } });
