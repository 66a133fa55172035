import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { useTheme } from '@vd/shell/theme';
import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentType } from 'react';
import Animated from 'react-native-reanimated';
import { useCardStyles } from '../styles';

export interface AnimatedButtonProps {
  title: string;
  onPress: () => void;
  IconComponent?: ComponentType;
  /** A band of light passes over it a few times. */
  showAnimation?: boolean;
}

// A line through the middle, at 140 degrees.
const start = { x: 0.18, y: 0.12 };
const end = { x: 0.82, y: 0.88 };
const stops = [0.07, 1] as const;

const band = ['transparent', 'rgba(255, 255, 255, 0.2)', 'transparent'] as const;
const shine = {
  animationName: {
    from: { transform: [{ translateX: -200 }] },
    to: { transform: [{ translateX: 200 }] },
  },
  animationDuration: '1500ms',
  animationDelay: '800ms',
  animationIterationCount: 6,
  animationDirection: 'alternate',
  animationTimingFunction: 'linear',
  animationFillMode: 'both',
} as const;

/** Leads to something new. */
export function AnimatedButton({
  title,
  onPress,
  IconComponent,
  showAnimation = false,
}: AnimatedButtonProps) {
  const { colors } = useTheme();
  const { aiAnimationButton: styles } = useCardStyles();
  return (
    <Touchable
      id="ai-video-gen-button"
      accessibilityRole="button"
      activeOpacity={0.6}
      onPress={onPress}
      style={styles.container}
    >
      <LinearGradient
        colors={[colors.orange, colors.atomicTangerine]}
        locations={stops}
        start={start}
        end={end}
        style={styles.gradient}
      >
        {IconComponent && <IconComponent />}
        <Text style={styles.title}>{title}</Text>
        {showAnimation && (
          <Animated.View style={[styles.shine, shine]}>
            <LinearGradient
              colors={band}
              start={{ x: 0, y: 0.5 }}
              end={{ x: 1, y: 0.5 }}
              style={styles.band}
            />
          </Animated.View>
        )}
      </LinearGradient>
    </Touchable>
  );
}
