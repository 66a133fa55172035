import { Checkbox } from '@vd/kit/checkbox';
import type { RadioButtonProps } from '@vd/kit/radio-button';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';

export type RadioButtonGroupProps = Pick<
  RadioButtonProps,
  'id' | 'value' | 'onValueChange' | 'options'
>;

/** Options one below the other, of which one is chosen. */
export function RadioButtonGroup({
  id,
  value,
  onValueChange,
  options = [],
}: RadioButtonGroupProps) {
  const { radioButtonGroup } = useTheme();
  return (
    <View accessibilityRole="radiogroup">
      {options.map(({ code, description }, index) => (
        <Touchable
          key={code}
          id={id && `${id}-${code}`}
          accessibilityRole="radio"
          aria-checked={code === value}
          activeOpacity={0.6}
          onPress={() => onValueChange?.(code)}
          style={[
            radioButtonGroup.rowContainer,
            index === options.length - 1 && radioButtonGroup.lastRowContainer,
          ]}
        >
          <View style={radioButtonGroup.leftContainer}>
            <Checkbox
              id={id && `${id}_at_index_${index}`}
              isChecked={code === value}
              disabled
              iconStyle={radioButtonGroup.checkbox}
              activeIconStyle={radioButtonGroup.activeCheckbox}
            />
          </View>
          <Text type={Text.types.SectionLabel} style={radioButtonGroup.title}>
            {description}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}
