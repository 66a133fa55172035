import type { IconName } from '@vd/base/constants/Icons';
import type { InputProps } from '@vd/kit/Input';
import { Input } from '@vd/kit/Input';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { useFormStyles } from '@vd/kit/useFormStyles';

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
export function PressableInput({ id, label, value, icon, isEditable, onPress, ...input }: Props) {
  const { field } = useFormStyles();
  return (
    <Touchable
      id={id}
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityValue={{ text: value }}
      disabled={!isEditable}
      onPress={onPress}
    >
      <Input
        {...input}
        id={id && `${id}-input`}
        aria-hidden
        readOnly
        focusable={false}
        pointerEvents="none"
        selection={{ start: 0, end: 0 }}
        isEditable={isEditable}
        // Without a text the label would take no room.
        label={label || ' '}
        value={value}
        showError={false}
        renderRightAccessory={icon && (() => <IconDeskora name={icon} style={field.chevron} />)}
      />
    </Touchable>
  );
}
