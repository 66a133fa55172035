import { injectViewId } from '@vd/kit/test-ids';
import { useTheme } from '@vd/shell/theme';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { WidgetHeader, type WidgetHeaderProps } from './WidgetHeader';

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
