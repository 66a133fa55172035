import { ActionTip } from '@tessel/tip/ActionTip';
import type { ValueOf } from '@vd/base/constants/ValueOf';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';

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

/** A tip that stands on the page, and points at what it speaks of. */
export const NotificationAlert = ({
  title,
  description,
  buttonTitle,
  onPress,
  onClosePress = () => {},
  containerStyle,
  arrowPosition,
  arrowDirection = ArrowDirection.Down,
  onLayout,
}: NotificationAlertProps) => (
  <ActionTip
    title={title}
    text={description}
    action={buttonTitle}
    onAction={onPress}
    onClose={onClosePress}
    pointer={arrowDirection}
    pointerStyle={
      arrowPosition !== undefined && { alignSelf: 'flex-start', marginLeft: arrowPosition }
    }
    style={containerStyle}
    onLayout={onLayout}
  />
);
