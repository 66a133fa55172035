import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

interface Props {
  total: number;
  scrollX: SharedValue<number>;
  itemWidth: number;
}

/** One dot for each item, of which that of the item in sight is dark. */
export function CarouselPagination({ total, scrollX, itemWidth }: Props) {
  const { spacing } = useTessel();
  return (
    <View aria-hidden style={[styles.row, { gap: spacing('x1') }]}>
      {Array.from({ length: total }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
        <Dot key={index} index={index} scrollX={scrollX} itemWidth={itemWidth} />
      ))}
    </View>
  );
}

function Dot({ index, scrollX, itemWidth }: Omit<Props, 'total'> & { index: number }) {
  const { color } = useTessel();
  const colors = [color('fill/active/primary'), color('fill/inactive/tertiary')];
  const painted = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(Math.abs(scrollX.value / itemWidth - index), [0, 1], colors),
  }));
  return <Animated.View style={[styles.dot, painted]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
