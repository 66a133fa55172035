import type { PickerButtonProps } from '@platform/date-time-picker';
import { Surface } from '@tessel/surface';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

interface Props extends PickerButtonProps {
  titleId: string;
  style: StyleProp<ViewStyle>;
  titleStyle: StyleProp<TextStyle>;
}

/** A button as iPhones have them below their pickers. */
export function PickerButton({ titleId, onPress, isDarkModeEnabled, style, titleStyle }: Props) {
  const { colors } = useTheme();
  const { formatMessage } = useLocalize();
  const highlight = isDarkModeEnabled
    ? colors.iosButtonHighlightDark
    : colors.iosButtonHighlightLight;
  return (
    <Surface.Pressable
      {...injectViewId('date-picker-modal-confirm-cta')}
      onPress={onPress}
      style={({ pressed }) => [style, pressed && { backgroundColor: highlight }]}
    >
      <Text id="date-picker-modal-confirm-title" style={titleStyle}>
        {formatMessage({ id: titleId })}
      </Text>
    </Surface.Pressable>
  );
}
