import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import { memo, type ReactNode } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import { TOOLTIP_CONFIG } from './constants';
import { usePlotContext } from './PlotContext';

const { OFFSET_X, MAX_WIDTH, MIN_WIDTH } = TOOLTIP_CONFIG;

/** To the right of the point, or to its left where the plot ends. */
function leftOf(x: number, width: number, plotWidth: number) {
  const right = x + OFFSET_X;
  const left = right + width > plotWidth - OFFSET_X ? x - width - OFFSET_X : right;
  return Math.max(OFFSET_X, Math.min(left, plotWidth - width - OFFSET_X));
}

interface Props extends ViewProps {
  width?: number;
  children?: ReactNode;
}

/** A card that floats at the point under the finger. */
export const ChartTooltip = memo(({ width = MIN_WIDTH, style, ...view }: Props) => {
  const { chartsBorderRadius, spacing } = useTessel();
  const { width: plotWidth, tooltipData } = usePlotContext();
  if (!tooltipData) return null;

  const cardWidth = Math.min(width, MAX_WIDTH);
  return (
    <Surface
      backgroundColor="surface"
      borderRadius={chartsBorderRadius()}
      {...view}
      style={[
        styles.card,
        {
          top: spacing('x2'),
          left: leftOf(tooltipData.x, cardWidth, plotWidth),
          width: cardWidth,
        },
        style,
      ]}
    />
  );
});
ChartTooltip.displayName = 'Chart.Tooltip';

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    zIndex: 3,
    elevation: 3,
    boxShadow: [{ offsetX: 0, offsetY: 2, blurRadius: 4, color: 'rgba(0, 0, 0, 0.1)' }],
  },
});
