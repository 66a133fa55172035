import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Checkbox } from '@vd/kit/Checkbox';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { memo, useMemo } from 'react';
import { StyleSheet } from 'react-native';

export interface CheckboxGroupProps {
  id?: string;
  options: readonly { code: string; description: string }[];
  selectedCodes: readonly string[];
  onItemPress: (code: string) => void;
}

/** Options of which any number may be ticked. */
export function CheckboxGroup({ id, options, selectedCodes, onItemPress }: CheckboxGroupProps) {
  // The same handlers at every press, so that only the row draws again that changes.
  const handlers = useMemo(
    () =>
      options.map(
        ({ code }) =>
          () =>
            onItemPress(code),
      ),
    [options, onItemPress],
  );
  return options.map(({ code, description }, index) => (
    <CheckboxGroupItem
      key={code}
      id={id && `${id}-${code}`}
      label={description}
      isSelected={selectedCodes.includes(code)}
      onPress={handlers[index]}
    />
  ));
}

interface CheckboxGroupItemProps {
  id?: string;
  label: string;
  isSelected: boolean;
  onPress?: () => void;
}

const CheckboxGroupItem = memo(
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
          disabled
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
