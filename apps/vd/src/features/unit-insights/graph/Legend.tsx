/*
 * Draws a coloured bar and a name for each category of the chosen chart. Chart type and months
 * come from the store, and `generateChartCategories` turns them into keys, labels and colours; a
 * graph that calls it with the same two gets matching colours.
 */
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { generateChartCategories } from './measures';

/** Names the sizes by the colours of their lines. */
export const Legend = observer(() => {
  const { graphData, chartType } = useUnitInsightsData();
  // Called before the early return, since React needs the same hooks in each render.
  const { spacing } = useTessel();
  // Without months there is no line to name, and the empty row would still take part in its
  // parent's layout.
  if (graphData.length === 0) return null;
  return (
    <View style={[styles.legend, { columnGap: spacing('x4'), rowGap: spacing('x1') }]}>
      {generateChartCategories(chartType, graphData).map(({ key, label, color }) => (
        <View key={key} style={[styles.entry, { gap: spacing('x2') }]}>
          <Surface
            borderRadius="small"
            style={{ width: spacing('x6'), height: 5, backgroundColor: color }}
          />
          <Text typography="caption/s" color="text/active/secondary">
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
});
Legend.displayName = 'Legend';

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap' },
  entry: { flexDirection: 'row', alignItems: 'center' },
});
