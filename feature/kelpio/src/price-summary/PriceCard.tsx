import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { Change, type Trend } from '../trending/TrendRow';

const backgrounds: Record<Trend, string> = { rising: '#d7f3e6', falling: '#ffe6e5' };

const stylesOf = oncePerTheme(({ borderRadius, color, spacing }) =>
  StyleSheet.create({
    card: {
      overflow: 'hidden',
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: color('border/active/secondary'),
      borderRadius: borderRadius('medium'),
    },
    column: { gap: spacing('x1'), padding: spacing('x4') },
    row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing('x1') },
  }),
);

export interface PriceCardData {
  /** Names the card and its background. */
  id: string;
  /** Absent when there is nothing to compare with. */
  trend?: Trend;
  title: string;
  value: string;
  change?: string;
  bounds: { label: string; value: string }[];
}

export function PriceCard({ data }: { data: PriceCardData }) {
  const styles = stylesOf(useTessel());
  const { id, trend, title, value, change, bounds } = data;
  const gradient = `card-grad-${id}`;
  return (
    <View testID={`test-kelpio-price-card-${id}`} style={styles.card}>
      <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
        <Defs>
          <LinearGradient id={gradient} x1="0" y1="0" x2="1" y2="0">
            <Stop offset="0" stopColor="#FFFFFF" />
            <Stop offset="1" stopColor={trend ? backgrounds[trend] : '#FFFFFF'} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${gradient})`} />
      </Svg>
      <View style={styles.column}>
        <Text typography="label/s" color="text/active/secondary">
          {title}
        </Text>
        <View style={styles.row}>
          <Text typography="title/s">{value}</Text>
          {trend && change && <Change trend={trend} text={change} />}
        </View>
        {bounds.map((bound) => (
          <Text key={bound.label} typography="body/xs" color="text/active/secondary">
            {`${bound.label}: ${bound.value}`}
          </Text>
        ))}
      </View>
    </View>
  );
}
