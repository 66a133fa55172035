import { NOOP } from '@vd/base/constants/defaults';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { FadeInView } from '@vd/kit/FadeInView';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { memo, type ReactNode } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface SnackbarProps {
  visible?: boolean;
  message?: ReactNode | (() => ReactNode);
  actionText?: string;
  onActionPress?: () => void;
  id?: string;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** A message at the bottom of the screen. The caller decides how long it stays. */
export const Snackbar = memo(
  ({
    visible,
    message,
    actionText,
    onActionPress = NOOP,
    id,
    style,
    contentStyle,
  }: SnackbarProps) => {
    const { snackbar } = useTheme();
    const { bottom } = useSafeAreaInsets();
    if (!visible) return null;

    return (
      <FadeInView
        duration={300}
        accessibilityLiveRegion="polite"
        {...injectViewId(id)}
        style={[snackbar.container, style, { bottom: bottom || 8 }]}
      >
        <Pressable accessible={false} focusable={false} onPress={() => onActionPress()}>
          <View style={[snackbar.content, contentStyle]}>
            <Text type={Text.types.ParaRegular1} style={snackbar.message} id="snackbar-message">
              {typeof message === 'function' ? message() : message}
            </Text>
            {!!actionText && (
              <Touchable id={id && `${id}-button`} hitSlop={12} onPress={() => onActionPress()}>
                <Text type={Text.types.ParaRegular1} style={snackbar.actionText}>
                  {actionText}
                </Text>
              </Touchable>
            )}
          </View>
        </Pressable>
      </FadeInView>
    );
  },
);
Snackbar.displayName = 'Snackbar';
