import type { ValueOf } from '@vd/base/constants/ValueOf';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Button } from '@vd/kit/Button';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';

export const ArrowDirection = { Up: 'up', Down: 'down' } as const;

export interface NotificationAlertProps extends Pick<ViewProps, 'onLayout'> {
  title?: string;
  description?: string;
  buttonTitle?: string;
  onPress?: () => void;
  onClosePress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** How far along its edge the arrow stands. */
  arrowPosition?: number;
  arrowDirection?: ValueOf<typeof ArrowDirection>;
}

/** A bubble that points at what it speaks of. */
export function NotificationAlert({
  title,
  description,
  buttonTitle,
  onPress,
  onClosePress,
  containerStyle,
  arrowPosition,
  arrowDirection = ArrowDirection.Down,
  onLayout,
}: NotificationAlertProps) {
  const { notificationAlert } = useTheme();
  const { formatMessage } = useLocalize();
  return (
    <View style={[notificationAlert.container, containerStyle]} onLayout={onLayout}>
      <View
        style={[
          notificationAlert.arrow,
          notificationAlert[arrowDirection],
          arrowPosition === undefined ? notificationAlert.middle : { left: arrowPosition },
        ]}
      />
      <View style={notificationAlert.content}>
        {!!title && (
          <Text type={Text.types.BodyBold2} style={notificationAlert.text}>
            {title}
          </Text>
        )}
        {!!description && (
          <Text type={Text.types.BodyRegular3} style={notificationAlert.text}>
            {description}
          </Text>
        )}
        {!!buttonTitle && (
          <Button
            type={Button.types.Textonly}
            title={{ name: buttonTitle, style: notificationAlert.buttonTitle }}
            style={notificationAlert.button}
            onPress={onPress}
          />
        )}
      </View>
      <Touchable
        accessibilityLabel={formatMessage({ id: 'kit.close' })}
        hitSlop={12}
        onPress={onClosePress}
      >
        <IconDeskora name={IconDeskora.icons.Close} style={notificationAlert.closeIcon} />
      </Touchable>
    </View>
  );
}
