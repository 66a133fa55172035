/*
 * Draws a skeleton whose bar widths follow the window, while the offsets and heights of the bars
 * are fixed.
 */
import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Skeleton } from '../../Skeleton';

/** Stands in the place of an offer that is still being put together. */
export function LoadingWidget() {
  const { spacing } = useTessel();
  const { width: deviceWidth, height } = useWindowDimensions();
  // Bar widths are shares of this: a window 376 wide gives 360, so a bar at 0.7 is 252 wide.
  const width = deviceWidth - 16;
  return (
    <Surface
      backgroundColor="fill/neutral/secondary"
      style={[styles.container, { padding: spacing('x4') }]}
    >
      <Skeleton
        id="upsell-loading"
        width={width}
        height={height}
        bars={[
          { top: 16, width: 0.7 * width, height: 35, radius: 0 },
          { top: 96, width: 0.6 * width, height: 28, radius: 0 },
          { top: 144, width: 0.7 * width, height: 23, radius: 0 },
          { top: 192, width: 0.5 * width, height: 45, radius: 18 },
          { top: 256, width: 0.95 * width, height: 350, radius: 18 },
          { top: 640, width: 0.6 * width, height: 35, radius: 0 },
          { top: 688, width: 0.8 * width, height: 23, radius: 0 },
        ]}
      />
    </Surface>
  );
}

/**
 * The last bar ends at 688 + 23 = 711, which may be lower than a short screen reaches; hidden
 * overflow clips what does not fit.
 */
const styles = StyleSheet.create({ container: { flex: 1, overflow: 'hidden' } });
