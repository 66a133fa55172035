import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import type { IconName } from '@vd/shell/constants/Icons';
import { useTheme } from '@vd/shell/theme';
import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';

export interface WidgetHeaderProps {
  icon: IconName | ReactElement;
  title?: string;
  /** Stands at the end of the line. */
  action?: ReactNode;
}

/** Says what a widget is about. */
export function WidgetHeader({ icon, title, action }: WidgetHeaderProps) {
  const { cardStyle } = useTheme();
  return (
    <View style={cardStyle.headerContainer}>
      {typeof icon === 'string' ? <IconDeskora name={icon} style={cardStyle.icon} /> : icon}
      <Text type={Text.types.Title} role="heading" style={cardStyle.title}>
        {title}
      </Text>
      {action}
    </View>
  );
}
