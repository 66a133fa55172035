import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/shell/locale';
import { formatPrice } from '@vd/shell/utilities/numbers';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { ChartType, IntentType } from '../store/chartCodes';
import type { GraphMonth } from '../store/records';
import { graphWindow } from './graphWindow';
import { type ChartCategory, calculateTotalTransactionCount } from './measures';

interface PopoverProps {
  /** Of the finger. */
  x: SharedValue<number>;
  isActive: SharedValue<boolean>;
  /** The month under the finger. */
  month?: GraphMonth;
  categories: readonly ChartCategory[];
  chartType: ChartType;
  intentType: IntentType;
}

const { width } = graphWindow;

function valueText(value: number, chartType: ChartType, intentType: IntentType) {
  if (!(value > 0)) return '0';
  if (chartType === ChartType.TransactionCount) return String(value);
  const isPsf = chartType === ChartType.MedianPsf && intentType === IntentType.Sale;
  return `${formatPrice(value)}${isPsf ? ' PSF' : ''}`;
}

/** Tells of the month under the finger. */
export function Popover({ x, isActive, month, categories, chartType, intentType }: PopoverProps) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const place = useAnimatedStyle(() => ({
    opacity: isActive.value ? 1 : 0,
    transform: [{ translateX: Math.min(Math.max(x.value - 0.45 * width, 0), 0.55 * width) }],
  }));
  return (
    // Without a finger on the graph it says nothing; the table has the same for everyone.
    <Animated.View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={[styles.place, place]}
    >
      <Surface
        backgroundColor="surface"
        borderWidth={2}
        borderColor="border/active/primary"
        borderRadius="medium"
        style={{ padding: spacing('x2') }}
      >
        <Text typography="label/xs">{month?.monthNames ?? '0'}</Text>
        {chartType === ChartType.TransactionCount && (
          <View style={[styles.row, { gap: spacing('x1') }]}>
            <Text typography="caption/xs" style={styles.label}>
              {formatMessage({ id: 'edit_listing.ad_credit_summary.total' })}
            </Text>
            <Text typography="caption/xs">{calculateTotalTransactionCount(month)}</Text>
          </View>
        )}
        {categories.map(({ key, label, color }) => (
          <View key={key} style={[styles.row, { gap: spacing('x1') }]}>
            <View
              style={[
                styles.dot,
                { width: spacing('x2'), height: spacing('x2'), backgroundColor: color },
              ]}
            />
            <Text typography="caption/xs" style={styles.label}>
              {label}
            </Text>
            <Text typography="caption/xs">
              {valueText(Number(month?.[key] ?? 0), chartType, intentType)}
            </Text>
          </View>
        ))}
      </Surface>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 0, left: 0, width: 0.5 * width, pointerEvents: 'none' },
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1 },
  dot: { borderRadius: 4 },
});
