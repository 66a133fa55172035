import { useTheme } from '@vd/base/theme/ThemeProvider';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import type { ReactNode } from 'react';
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
  title?: string;
  /** Stands at the end of the line. */
  action?: ReactNode;
}

/** Says what a widget is about. */
function WidgetHeader({ title, action }: WidgetHeaderProps) {
  const { cardStyle } = useTheme();
  return (
    <View style={cardStyle.headerContainer}>
      <Text type={Text.types.Title} role="heading" style={cardStyle.title}>
        {title}
      </Text>
      {action}
    </View>
  );
}
