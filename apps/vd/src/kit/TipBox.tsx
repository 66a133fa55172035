import { type IconName, Icons } from '@vd/base/constants/Icons';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface TipBoxProps extends PropsWithChildren {
  id?: string;
  title?: string;
  icon?: IconName;
  text?: string;
  style?: StyleProp<ViewStyle>;
}

/** A hint beside what it is about. Its actions, if any, are its children. */
export function TipBox({ id, title, icon = Icons.Tip, text, style, children }: TipBoxProps) {
  const { tip } = useTheme();
  const part = (name: string) => id && `${id}-${name}`;

  return (
    <View style={[tip.container, style]} {...injectViewId(id)}>
      {!!title && (
        <View style={tip.headerContainer} {...injectViewId(part('header-container'))}>
          <IconDeskora name={icon} style={tip.icon} id={part('header-tip-icon')} />
          <Text
            type={Text.types.BodyBold2}
            style={tip.title}
            numberOfLines={2}
            id={part('header-title')}
          >
            {title}
          </Text>
        </View>
      )}
      {!!text && <Text type={Text.types.BodyRegular2}>{text}</Text>}
      {children}
    </View>
  );
}
