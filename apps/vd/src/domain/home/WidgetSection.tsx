import type { IconName } from '@vd/base/constants/Icons';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';

interface Props extends WidgetHeaderProps {
  id?: string;
  children: ReactNode;
}

/** A part of the home screen, under its heading. What is in it finds its own margins. */
export function WidgetSection({ id, children, ...header }: Props) {
  const { cardStyle } = useTheme();
  return (
    <View style={cardStyle.container} {...injectViewId(id)}>
      <WidgetHeader {...header} />
      {children}
    </View>
  );
}

interface WidgetHeaderProps {
  icon: IconName | ReactElement;
  title?: string;
  /** Stands at the end of the line. */
  action?: ReactNode;
}

/** Says what a widget is about. */
function WidgetHeader({ icon, title, action }: WidgetHeaderProps) {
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
