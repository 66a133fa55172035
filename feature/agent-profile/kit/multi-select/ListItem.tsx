import { Pressable, StyleSheet } from 'react-native';
import { ItemName } from './ItemName';
import type { MultiSelectItem } from './MultiSelectItem';

interface Props<Item> {
  item: Item;
  onPress?: (item: Item) => void;
}

/** An entry to press. */
export const ListItem = <Item extends MultiSelectItem>({ item, onPress }: Props<Item>) => (
  <Pressable
    accessibilityRole="button"
    disabled={!onPress}
    onPress={() => onPress?.(item)}
    style={({ pressed }) => pressed && styles.pressed}
  >
    <ItemName item={item} />
  </Pressable>
);

const styles = StyleSheet.create({ pressed: { opacity: 0.8 } });
