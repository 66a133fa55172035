import { Header } from '@tessel/header';
import { Text } from '@tessel/text';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { HeaderLeft } from '@vd/kit/headers/HeaderLeft';
import { injectViewId } from '@vd/kit/injectViewId';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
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
    const { top } = useSafeAreaInsets();
    const kind = insightType === InsightType.Project ? 'project_insights' : 'unit_insights';
    return (
      <Header
        top={top}
        start={iconButton ?? <HeaderLeft />}
        title={title ?? formatMessage({ id: `${kind}.screen_title` })}
        titleTypography="title/xs"
        titleProps={{ ...injectViewId('unit-insight-header-title'), style: titleStyle }}
        {...injectViewId('unit-insight-header')}
      >
        {!!subtitle && (
          <Text typography="caption/xs" {...injectViewId('unit-insight-header-subtitle')}>
            {subtitle}
          </Text>
        )}
        {children}
      </Header>
    );
  },
);
UnitInsightHeader.displayName = 'UnitInsightHeader';
