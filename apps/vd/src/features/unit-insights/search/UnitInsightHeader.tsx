import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { HeaderLeft } from '@vd/kit/headers/HeaderLeft';
import { injectViewId } from '@vd/kit/injectViewId';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { InsightType } from '../store/InsightType';
import { useUnitInsightsData } from '../store/UnitInsightsData';

export interface UnitInsightHeaderProps {
  title?: string;
  subtitle?: string;
  /** Stands in the place of the way back. */
  iconButton?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** The header of the pages of unit insights. */
export const UnitInsightHeader = observer(
  ({ title, subtitle, iconButton, titleStyle, children }: UnitInsightHeaderProps) => {
    const { insightType } = useUnitInsightsData();
    const { formatMessage } = useLocalize();
    const { spacing } = useTessel();
    const { top } = useSafeAreaInsets();
    const kind = insightType === InsightType.Project ? 'project_insights' : 'unit_insights';
    return (
      <Surface
        backgroundColor="fill/neutral/secondary"
        style={[
          styles.row,
          { gap: spacing('x3'), padding: spacing('x3'), paddingTop: top + spacing('x2') },
        ]}
        {...injectViewId('unit-insight-header')}
      >
        {iconButton ?? <HeaderLeft />}
        <Text
          role="heading"
          typography="title/xs"
          style={[styles.title, titleStyle]}
          {...injectViewId('unit-insight-header-title')}
        >
          {title ?? formatMessage({ id: `${kind}.screen_title` })}
        </Text>
        {!!subtitle && (
          <Text typography="caption/xs" {...injectViewId('unit-insight-header-subtitle')}>
            {subtitle}
          </Text>
        )}
        {children}
      </Surface>
    );
  },
);
UnitInsightHeader.displayName = 'UnitInsightHeader';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1 },
});
