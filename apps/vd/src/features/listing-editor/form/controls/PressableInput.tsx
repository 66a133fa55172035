import type { IconName } from '@vd/base/constants/Icons';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import type { InputProps } from '@vd/kit/Input';
import { InputFrame } from '@vd/kit/Input';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { useFormStyles } from '../useFormStyles';

interface Props
  extends Pick<
    InputProps,
    'id' | 'label' | 'error' | 'isEditable' | 'multiline' | 'style' | 'inputContainerStyle'
  > {
  value: string;
  /** Tells where a press leads. */
  icon?: IconName;
  onPress: () => void;
}

/** Looks like an input, and leads to where its value is chosen or written. */
export function PressableInput({
  id,
  label,
  value,
  icon,
  error,
  isEditable,
  multiline,
  onPress,
  style,
  inputContainerStyle,
}: Props) {
  const { input } = useTheme();
  const { field } = useFormStyles();
  return (
    <Touchable id={id} accessibilityRole="button" disabled={!isEditable} onPress={onPress}>
      <InputFrame
        label={label}
        hasError={!!error}
        isEditable={isEditable}
        style={inputContainerStyle}
        end={icon && <IconDeskora name={icon} style={field.chevron} />}
      >
        <Text
          id={id && `${id}-input`}
          numberOfLines={multiline ? undefined : 1}
          style={[input.text, field.shown, style]}
        >
          {value}
        </Text>
      </InputFrame>
    </Touchable>
  );
}
