import type { ValueOf } from '@vd/base/constants/ValueOf';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Text } from '@vd/kit/text/Text';
import { type StyleProp, type TextStyle, View } from 'react-native';

export const LegendSymbol = { Circle: 'circle', Line: 'line' } as const;

export interface LegendEntry {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  symbol: ValueOf<typeof LegendSymbol>;
  symbolStyle?: StyleProp<TextStyle>;
}

const glyphs = { [LegendSymbol.Circle]: '●', [LegendSymbol.Line]: '━' };

/** What the colours of a chart mean. */
export function LegendChart({ data = [] }: { data?: readonly LegendEntry[] }) {
  const { chartBar } = useTheme();
  return (
    <View style={chartBar.legendChartContainer}>
      {data.map(({ title, titleStyle, symbol, symbolStyle }) => (
        <View key={title} style={chartBar.legendChartItem}>
          <Text style={[chartBar.legendChartSymbol, symbolStyle]}>{glyphs[symbol]}</Text>
          <Text type={Text.types.BodyRegular3} style={titleStyle}>
            {title}
          </Text>
        </View>
      ))}
    </View>
  );
}
