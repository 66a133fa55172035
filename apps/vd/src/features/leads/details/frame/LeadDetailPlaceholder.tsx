import { Placeholder, type PlaceholderProps } from '@tessel/placeholder';
import { useTheme } from '@vd/shell/theme';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

const blocks = [1, 2, 3, 4, 5];

const passing = {
  animationName: { from: { left: '-60%' }, to: { left: '100%' } },
  animationDuration: '1200ms',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

const Shape = (shape: PlaceholderProps) => (
  <Placeholder
    animation="none"
    {...shape}
    style={{ backgroundColor: useTheme().colors.placeholderForeground }}
  />
);

/** The lead's details in outline, while they are on the way. A light passes over them. */
export function LeadDetailPlaceholder() {
  const { colors } = useTheme();
  const light = [`${colors.background}00`, colors.background, `${colors.background}00`] as const;
  return (
    <View aria-busy style={[styles.screen, { backgroundColor: colors.background }]}>
      <View style={styles.header}>
        <Shape width={48} height={48} />
        <View style={styles.titles}>
          <Shape width="70%" height={18} />
          <Shape width="45%" height={14} />
        </View>
        <Shape width={64} height={64} />
      </View>
      {blocks.map((block) => (
        <View key={block} style={styles.block}>
          <Shape width="35%" height={14} />
          <Shape height={72} borderRadius="medium" />
        </View>
      ))}
      <Animated.View style={[styles.light, passing]}>
        <LinearGradient
          colors={light}
          start={{ x: 0, y: 0.5 }}
          end={{ x: 1, y: 0.5 }}
          style={styles.gradient}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 24, padding: 16, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  titles: { flex: 1, gap: 8 },
  block: { gap: 8 },
  light: { position: 'absolute', top: 0, bottom: 0, width: '60%' },
  gradient: { flex: 1 },
});
