/*
 * Lays out one check box for each item and reports presses. The selection is held by the caller: a
 * press changes nothing here until new `items` arrive.
 */
import { SingleCheckBox } from '@orl/kit/SingleCheckBox';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

interface Item {
  title: string;
  selected: boolean;
}

/**
 * Generic, so that the callback hands back the caller's own item type with whatever further fields
 * it has.
 */
interface Props<T extends Item> {
  items: T[];
  /**
   * `position` is the index in `items`.
   */
  onSelectItems: (item: T, position: number) => void;
  /** Of the whole group. */
  widthSize: number;
  disabled?: boolean;
  singleCheckBoxTitleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** Check boxes in two columns. */
export const MultipleCheckBox = <T extends Item>({
  items,
  onSelectItems,
  widthSize,
  disabled,
  singleCheckBoxTitleStyle,
  style,
}: Props<T>) => (
  <View style={[styles.group, style]}>
    {items.map((item, position) => (
      <SingleCheckBox
        // biome-ignore lint/suspicious/noArrayIndexKey: the items have no names of their own
        key={position}
        title={item.title}
        checked={item.selected}
        disabled={disabled}
        onChangeValue={() => onSelectItems(item, position)}
        titleStyle={singleCheckBoxTitleStyle}
        style={[styles.box, { width: widthSize / 2 }]}
      />
    ))}
  </View>
);

/**
 * A width of 320 gives boxes of 160, two to a row. A horizontal margin on the box would leave no
 * room for the second one.
 */
const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap' },
  box: { marginVertical: 8 },
});
