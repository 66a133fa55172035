import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import type { TouchableProps } from '@vd/kit/touchable/Touchable';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { useFormStyles } from '@vd/kit/useFormStyles';
import { memo } from 'react';

type Code = string | null | undefined;

export interface ToggleButtonProps extends Pick<TouchableProps, 'accessibilityRole'> {
  id?: string;
  data: { code?: Code; description?: string };
  isSelected?: boolean;
  /** Receives all codes that are chosen now. */
  onPress?: (codes: Code[]) => void;
  selectedCodes?: readonly Code[];
  /** A tick says that further options can be chosen beside this one. */
  isMultiselectEnabled?: boolean;
  disabled?: boolean;
}

/** An option that is switched on and off. */
export const ToggleButton = memo(
  ({
    id,
    data: { code, description },
    isSelected = false,
    onPress,
    selectedCodes = [],
    isMultiselectEnabled,
    disabled,
    accessibilityRole = 'checkbox',
  }: ToggleButtonProps) => {
    const { toggleButtonGroup } = useTheme();
    const { toggleButton } = useFormStyles();
    const toggle = () =>
      onPress?.(
        code != null && selectedCodes.includes(code)
          ? selectedCodes.filter((other) => other !== code)
          : [...selectedCodes, code],
      );
    return (
      <Touchable
        id={id}
        accessibilityRole={accessibilityRole}
        aria-checked={isSelected}
        disabled={disabled}
        onPress={toggle}
        style={[
          toggleButtonGroup.button,
          toggleButton.button,
          isSelected && toggleButtonGroup.activeButton,
        ]}
      >
        {isSelected && isMultiselectEnabled && (
          <IconDeskora name={IconDeskora.icons.Check} style={toggleButton.tick} />
        )}
        <Text id={id} type={Text.types.Button2} style={isSelected && toggleButtonGroup.activeTitle}>
          {description || code || ''}
        </Text>
      </Touchable>
    );
  },
);
ToggleButton.displayName = 'ToggleButton';
