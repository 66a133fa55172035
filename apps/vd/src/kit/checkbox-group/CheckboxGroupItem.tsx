import { Checkbox } from '@vd/kit/checkbox';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { useTheme } from '@vd/shell/theme';
import { memo } from 'react';
import { StyleSheet } from 'react-native';

export interface CheckboxGroupItemProps {
  id?: string;
  label: string;
  isSelected: boolean;
  onPress?: () => void;
}

export const CheckboxGroupItem = memo(
  ({ id = '', label, isSelected, onPress }: CheckboxGroupItemProps) => {
    const { checkboxGroup } = useTheme();
    return (
      <Touchable
        accessibilityRole="checkbox"
        aria-checked={isSelected}
        onPress={onPress}
        style={checkboxGroup.checkboxItem}
      >
        <Text type={Text.types.BodyRegular2} style={styles.label}>
          {label}
        </Text>
        <Checkbox
          id={id}
          type={Checkbox.types.Square}
          isChecked={isSelected}
          onPress={onPress}
          style={checkboxGroup.checkbox}
          activeIconStyle={checkboxGroup.activeIcon}
          iconStyle={checkboxGroup.icon}
        />
      </Touchable>
    );
  },
);
CheckboxGroupItem.displayName = 'CheckboxGroupItem';

const styles = StyleSheet.create({ label: { flexShrink: 1 } });
