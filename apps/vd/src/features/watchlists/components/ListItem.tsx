import { Divider } from '@tessel/divider';
import type { CheckboxProps } from '@tessel/selection';
import { CheckboxMark } from '@tessel/selection/marks';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/injectViewId';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

export interface MultiselectItem {
  code: string;
  description?: string;
  /** Stripes before the label, such as the colours of a train line. */
  colors?: readonly string[];
}

export interface ListItemProps<Item extends MultiselectItem> {
  id?: string;
  item: Item;
  /** Of a group that is selected in part: "indeterminate". */
  isSelected?: CheckboxProps['checked'];
  getItemDisplayName?: (item: Item) => string | undefined;
  onPress?: (item: Item) => void;
  /** Sets the row apart from those below. */
  divider?: boolean;
}

function ListItemView<Item extends MultiselectItem>({
  id,
  item,
  isSelected,
  getItemDisplayName = ({ description }) => description,
  onPress,
  divider,
}: ListItemProps<Item>) {
  const { spacing } = useTessel();
  const idOf = (part: string) => id && `${id}-${part}`;
  return (
    <>
      <Touchable
        id={id}
        accessibilityRole="checkbox"
        aria-checked={isSelected === 'indeterminate' ? 'mixed' : !!isSelected}
        onPress={() => onPress?.(item)}
        style={[styles.row, { padding: spacing('x4') }]}
      >
        {item.colors && (
          <View style={styles.colors}>
            {item.colors.map((backgroundColor, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a colour may come twice
              <View key={index} style={[styles.color, { backgroundColor }]} />
            ))}
          </View>
        )}
        <Text
          {...injectViewId(idOf('body'))}
          typography="body/s"
          style={[styles.label, { marginRight: spacing('x4') }]}
        >
          {getItemDisplayName(item)}
        </Text>
        <CheckboxMark {...injectViewId(idOf('checkbox'))} checked={isSelected} />
      </Touchable>
      {divider && (
        <Divider {...injectViewId(idOf('divider'))} style={{ marginVertical: spacing('x2') }} />
      )}
    </>
  );
}
ListItemView.displayName = 'ListItem';

/** A row to tick. */
export const ListItem = memo(ListItemView) as typeof ListItemView;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  colors: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    width: 35,
    marginRight: 8,
    borderRadius: 8,
    overflow: 'hidden',
  },
  color: { flex: 1 },
  label: { flex: 1 },
});
