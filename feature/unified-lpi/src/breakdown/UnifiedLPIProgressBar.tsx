import { Icon } from '@tessel/icon';
import type { TesselIcon } from '@tessel/icons';
import { ProgressBar } from '@tessel/progress-bar';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';

export interface UnifiedLPIProgressBarProps {
  label: string;
  icon: TesselIcon;
  percentage: number;
  percentageLabel: string;
  total: string | number;
}

export function UnifiedLPIProgressBar({
  label,
  icon,
  percentage,
  percentageLabel,
  total,
}: UnifiedLPIProgressBarProps) {
  const gap = { gap: useTessel().spacing('x1') };
  return (
    <View style={gap}>
      <ProgressBar percentage={percentage} aria-label={label} />
      <View style={[styles.row, styles.apart, gap]}>
        <View style={[styles.row, styles.label, gap]}>
          <Icon icon={icon} width={16} height={16} />
          <Text typography="caption/xs" numberOfLines={1} style={styles.label}>
            {label}
          </Text>
        </View>
        <View style={[styles.row, gap]}>
          <Text typography="label/xs" color="text/active/secondary">
            {percentageLabel}
          </Text>
          <Text typography="label/s">{total}</Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  apart: { justifyContent: 'space-between' },
  label: { flexShrink: 1 },
});
