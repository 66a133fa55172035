import { Button } from '@vd/kit/Button';
import { injectViewId } from '@vd/kit/injectViewId';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFormStyles } from './useFormStyles';

export interface FooterProps {
  id?: string;
  leftButtonTitle?: string;
  leftButtonOnPress?: () => void;
  rightButtonTitle?: string;
  rightButtonOnPress?: () => void;
  isRightButtonDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Two ways on from a step. */
export function Footer({
  id,
  leftButtonTitle = '',
  leftButtonOnPress,
  rightButtonTitle = '',
  rightButtonOnPress,
  isRightButtonDisabled = false,
  style,
}: FooterProps) {
  const { form } = useFormStyles();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[form.footer, { paddingBottom: 16 + bottom }, style]} {...injectViewId(id)}>
      <Button
        id="footer-left-button"
        size={Button.sizes.Large}
        type={Button.types.BorderedBasic}
        title={{ name: leftButtonTitle }}
        onPress={leftButtonOnPress}
        style={form.footerButton}
      />
      <Button
        id="footer-right-button"
        size={Button.sizes.Large}
        title={{ name: rightButtonTitle }}
        disabled={isRightButtonDisabled}
        onPress={rightButtonOnPress}
        style={form.footerButton}
      />
    </View>
  );
}
