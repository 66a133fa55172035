import type { IconName } from '@vd/base/constants/Icons';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

export interface MessageBoxProps {
  testId?: string;
  iconName?: IconName;
  title?: string;
  description?: ReactNode;
  actionText?: string;
  onPress?: () => void;
  rightIconName?: IconName | '';
  rightIconAction?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of both icons. */
  iconStyle?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  actionStyle?: StyleProp<TextStyle>;
}

/** A message in a box, with a link to act on it. */
export function MessageBox({
  testId,
  iconName,
  title,
  description,
  actionText,
  onPress,
  rightIconName,
  rightIconAction,
  containerStyle,
  iconStyle,
  titleStyle,
  descriptionStyle,
  actionStyle,
}: MessageBoxProps) {
  const { messageBox } = useTheme();
  const { formatMessage } = useLocalize();
  return (
    <View style={[messageBox.container, containerStyle]} {...injectViewId(testId)}>
      {iconName && <IconDeskora name={iconName} style={[messageBox.icon, iconStyle]} />}
      <View style={messageBox.content}>
        {!!title && (
          <Text type={Text.types.BodyBold2} style={titleStyle}>
            {title}
          </Text>
        )}
        {typeof description === 'string' ? (
          <Text type={Text.types.BodyRegular3} style={descriptionStyle}>
            {description}
          </Text>
        ) : (
          description
        )}
        {!!actionText && (
          <Touchable accessibilityRole="link" hitSlop={8} onPress={onPress}>
            <Text type={Text.types.PressableTitle} style={actionStyle}>
              {actionText}
            </Text>
          </Touchable>
        )}
      </View>
      {!!rightIconName && (
        <Touchable
          accessibilityLabel={formatMessage({ id: 'kit.close' })}
          hitSlop={12}
          onPress={rightIconAction}
        >
          <IconDeskora name={rightIconName} style={[messageBox.icon, iconStyle]} />
        </Touchable>
      )}
    </View>
  );
}
