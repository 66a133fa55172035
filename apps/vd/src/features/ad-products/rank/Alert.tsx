import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { useTheme } from '@vd/shell/theme';
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

interface AlertProps extends Omit<ViewProps, 'id'> {
  /** Of its title. */
  id?: string;
  variant: 'success' | 'warning' | 'error' | 'info';
  icon?: ReactNode;
  title?: ReactNode;
  content?: ReactNode;
}

/** A framed message. What is given as an element is shown as it is. */
export function Alert({ id, variant, icon, title, content, style, ...box }: AlertProps) {
  const { alert } = useTheme();
  const titleStyle = alert[`${variant}TitleStyle`];
  return (
    <View {...box} style={[alert.container, alert[`${variant}Style`], style]}>
      <View style={alert.titleLine} {...injectViewId(id)}>
        {typeof icon === 'string' ? <Text type={Text.types.CaptionTinyDark}>{icon}</Text> : icon}
        {typeof title === 'string' ? (
          <Text type={Text.types.CaptionTinyDark} style={titleStyle}>
            {title}
          </Text>
        ) : (
          title
        )}
      </View>
      {typeof content === 'string' ? <Text type={Text.types.Caption}>{content}</Text> : content}
    </View>
  );
}
