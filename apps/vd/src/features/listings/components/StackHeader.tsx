import { Icons } from '@vd/base/constants/Icons';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Button } from '@vd/kit/Button';
import { Text } from '@vd/kit/text/Text';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface StackHeaderProps {
  id: string;
  title: string;
  onClosePress?: () => void;
  rightButtonTitle?: string;
  onRightButtonPress?: () => void;
  /** Only dims the button, which can still be pressed. */
  isRightButtonDisabled?: () => boolean;
  withBottomBorder?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A bar with a cross, a title and one action. */
export function StackHeader({
  id,
  title,
  onClosePress,
  rightButtonTitle,
  onRightButtonPress,
  isRightButtonDisabled = () => true,
  withBottomBorder = false,
  containerStyle,
}: StackHeaderProps) {
  const { stackHeader } = useTheme();
  const { formatMessage } = useLocalize();
  return (
    <View
      style={[
        stackHeader.headerContainer,
        withBottomBorder && stackHeader.bottomBorderContainer,
        containerStyle,
      ]}
    >
      <View style={stackHeader.actionRightContainer}>
        <Button
          id={`${id}-close-cta`}
          type={Button.types.Bordered}
          accessibilityLabel={formatMessage({ id: 'kit.close' })}
          icon={{ name: Icons.Close, style: stackHeader.leftButtonIcon }}
          style={stackHeader.leftButtonContainer}
          onPress={onClosePress}
        />
        <Text
          role="heading"
          aria-live="polite"
          id={`${id}-title`}
          type={Text.types.H3}
          style={stackHeader.headerTitle}
        >
          {title}
        </Text>
      </View>
      <Button
        id={`${id}-ok-cta`}
        type={Button.types.Bordered}
        title={{
          name: rightButtonTitle ?? formatMessage({ id: 'common.ok' }),
          style: isRightButtonDisabled()
            ? stackHeader.rightButtonTitlte
            : stackHeader.rightButtonActiveTitle,
        }}
        style={stackHeader.rightButtonContainer}
        onPress={onRightButtonPress}
      />
    </View>
  );
}
