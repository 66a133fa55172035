import { Checkbox } from '@tessel/selection';
import { Pressable, StyleSheet } from 'react-native';
import { ItemName } from './ItemName';
import type { MultiSelectItem } from './MultiSelectItem';

interface Props {
  item: MultiSelectItem;
  checkbox: { isChecked: boolean; onChange: () => void };
}

/** An entry to tick, by its line as well as by its box. */
export const CheckboxItem = ({ item, checkbox: { isChecked, onChange } }: Props) => (
  <Pressable
    accessibilityRole="checkbox"
    aria-label={item.name}
    aria-checked={isChecked}
    onPress={() => onChange()}
    style={({ pressed }) => [styles.line, pressed && styles.pressed]}
  >
    <ItemName item={item} />
    <Checkbox
      checked={isChecked}
      onCheckedChange={() => onChange()}
      testID={`checkbox-${item.id}`}
      // Screen readers and keyboards have the line.
      aria-hidden
      tabIndex={-1}
    />
  </Pressable>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  pressed: { opacity: 0.8 },
});
