import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { Gradient } from '@vd/kit/artwork/Gradient';
import { injectViewId } from '@vd/kit/injectViewId';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Rect } from 'react-native-svg';
import { priceColor } from './graphLook';
import { useProductMarks } from './useProductMarks';

const size = 16;

/** Names the marks of the graph. */
export const LegendsSection = observer(() => {
  const { color, spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const legend = (label: string, icon: ReactNode) => {
    const text = formatMessage({ id: `graph_legend.${label}` });
    return (
      <View
        key={label}
        style={[styles.legend, { gap: spacing('x1') }]}
        {...injectViewId(`graph-legend-${text}`)}
      >
        <Svg width={size} height={size}>
          {icon}
        </Svg>
        <Text typography="caption/xs">{text}</Text>
      </View>
    );
  };
  return (
    <View style={[styles.legends, { gap: spacing('x3') }]}>
      {useProductMarks().map((mark) =>
        legend(
          mark.label,
          <Gradient colors={[color(mark.color), color('surface')]}>
            {(paint) => (
              <Rect width={size} height={size} rx={mark.isStrong ? size / 2 : 2} fill={paint} />
            )}
          </Gradient>,
        ),
      )}
      {legend('price', <Circle cx={size / 2} cy={size / 2} r={4} fill={color(priceColor)} />)}
    </View>
  );
});
LegendsSection.displayName = 'LegendsSection';

const styles = StyleSheet.create({
  legends: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  legend: { flexDirection: 'row', alignItems: 'center' },
});
