import { CheckboxMark } from '@tessel/selection/marks';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ItemName } from './ItemName';
import type { MultiSelectItem } from './MultiSelectItem';

interface Props {
  items: MultiSelectItem[];
  checkboxConfig: {
    /** What is chosen when the list first shows, also of entries that it does not show. */
    defaultValues: string[];
    onChange: (values: string[]) => void;
  };
}

/** A list of entries to tick. */
export function CheckBoxListItemWrapper({ items, checkboxConfig }: Props) {
  const [chosen, setChosen] = useState(checkboxConfig.defaultValues);

  const toggle = (value: string) => {
    const values = chosen.includes(value)
      ? chosen.filter((other) => other !== value)
      : [...chosen, value];
    setChosen(values);
    checkboxConfig.onChange(values);
  };

  return items.map((item) => (
    <CheckboxItem
      key={item.id}
      item={item}
      checkbox={{ isChecked: chosen.includes(item.value), onChange: () => toggle(item.value) }}
    />
  ));
}

interface CheckboxItemProps {
  item: MultiSelectItem;
  checkbox: { isChecked: boolean; onChange: () => void };
}

/** An entry to tick, by its whole line. */
const CheckboxItem = ({ item, checkbox: { isChecked, onChange } }: CheckboxItemProps) => (
  <Pressable
    accessibilityRole="checkbox"
    aria-label={item.name}
    aria-checked={isChecked}
    onPress={() => onChange()}
    style={({ pressed }) => [styles.line, pressed && styles.pressed]}
  >
    <ItemName item={item} />
    <View style={styles.box}>
      <CheckboxMark checked={isChecked} testID={`checkbox-${item.id}`} />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  pressed: { opacity: 0.8 },
  box: { padding: 10 },
});
