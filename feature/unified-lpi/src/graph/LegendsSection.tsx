import { useTranslate } from '@core/i18n';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { useUnifiedLPIUIState } from '../state';
import { UnifiedLPITranslation } from '../UnifiedLPITranslation';
import { graphMarkNames, graphMarks, LINE_COLOR } from './graphMarks';
import { LegendAndLabel, renderLegendIcon } from './legendIcons';
import { metricLabelKeys } from './metricLabelKeys';
import type { MarkedDays } from './useMarkedDays';

/** Names the line, and what is marked along it in this period. */
export function LegendsSection({ days }: { days: MarkedDays }) {
  const t = useTranslate(UnifiedLPITranslation.namespace);
  const bgColor = useTessel().color('fill/neutral/secondary');
  const { selectedCard } = useUnifiedLPIUIState();
  const marks = graphMarkNames.filter((name) => days.some((day) => day.has(name)));
  const entries = [
    { labelKey: metricLabelKeys[selectedCard], color: LINE_COLOR, icon: 'solid-line' },
    ...marks.map((name) => ({
      ...graphMarks[name],
      icon: graphMarks[name].barWidth ? 'outline-box' : 'circle',
    })),
  ];

  return (
    <View style={styles.legends}>
      {entries.map(({ labelKey, color, icon }) => (
        <View key={labelKey} style={styles.half}>
          <LegendAndLabel legend={renderLegendIcon({ icon, color, bgColor })} label={t(labelKey)} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  legends: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
  half: { width: '50%' },
});
