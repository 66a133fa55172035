/*
 * Draws options as rows, each with a checkbox and a text, and reports the code of the row pressed.
 * As with `RadioButton`, the caller holds the choice and passes it back as `value`.
 */
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Checkbox } from '@vd/kit/Checkbox';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { View } from 'react-native';
import type { RadioButtonProps } from './RadioButton';

/**
 * Leaves out `isEditable` and `containerStyle`, so the group can't be locked through its props.
 */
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
  // The checkbox is disabled because it only shows the state, while the row around it takes the
  // press and has the radio role. With three options the row at index 2 gets the last row's style.
  // An empty list still draws the container.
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
