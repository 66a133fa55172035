import { Icon } from '@tessel/icon';
import { ArrowBottomCircleFill, ArrowTopCircleFill } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { ARROW_ICON_SIZE } from '../vocabulary/constants';

const trends = {
  rising: {
    text: 'text/success/primary',
    icon: 'icon/success/primary',
    glyph: ArrowTopCircleFill,
  },
  falling: {
    text: 'text/error/primary',
    icon: 'icon/error/primary',
    glyph: ArrowBottomCircleFill,
  },
} as const;
export type Trend = keyof typeof trends;

/** No change is no fall. */
export const trendOf = (change: number): Trend => (change >= 0 ? 'rising' : 'falling');

/** How much something has changed, with the arrow and the colour of its direction. */
export function Change({ trend, text }: { trend: Trend; text: string }) {
  const { spacing } = useTessel();
  const look = trends[trend];
  return (
    <View style={[styles.change, { gap: spacing('x1') }]}>
      <Icon icon={look.glyph} color={look.icon} width={ARROW_ICON_SIZE} height={ARROW_ICON_SIZE} />
      <Text typography="label/s" color={look.text} style={styles.changeText}>
        {text}
      </Text>
    </View>
  );
}

interface Props {
  label: string;
  value: string;
  /** In percent, rounded. Absent when there is nothing to compare with. */
  change?: number;
}

export function TrendRow({ label, value, change }: Props) {
  const { spacing } = useTessel();
  return (
    <View>
      <Text typography="body/xs" color="text/active/secondary">
        {label}
      </Text>
      <View style={[styles.row, { gap: spacing('x1') }]}>
        <Text typography="label/m">{value}</Text>
        {change !== undefined && <Change trend={trendOf(change)} text={`${Math.abs(change)}%`} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  change: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  changeText: { flexShrink: 1 },
});
