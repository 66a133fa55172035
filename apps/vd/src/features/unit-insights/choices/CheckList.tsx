import { Divider } from '@tessel/divider';
import { Checkbox } from '@tessel/selection';
import { StyleSheet, View } from 'react-native';
import { handleChildItemSelection, type UnitType } from '../past-transactions';
import { findItemInfo, getParentGroupIcon } from './groupState';

interface CheckListProps {
  data: readonly UnitType[];
  selectedValues: readonly string[];
  onSelect: (chosen: string[]) => void;
}

const marks = { checked: true, partial: 'indeterminate' } as const;

/** Groups with their parts, of which several may be chosen. */
export function CheckList({ data, selectedValues, onSelect }: CheckListProps) {
  const press = (item: string) => {
    const place = findItemInfo(item, data);
    if (!place) return;
    const isChosen = selectedValues.includes(item);
    if (place.type === 'master') onSelect(isChosen ? [] : [item, ...place.children]);
    else onSelect(handleChildItemSelection(item, isChosen, selectedValues, place, data));
  };
  return data.map((group, index) => {
    const state = getParentGroupIcon(group, selectedValues);
    return (
      <View key={group.item}>
        <Checkbox
          checked={state ? marks[state] : false}
          onCheckedChange={() => press(group.item)}
          style={styles.row}
        >
          <Checkbox.Label typography="label/m">{group.item}</Checkbox.Label>
        </Checkbox>
        {group.sublist?.map(({ item }) => (
          <Checkbox
            key={item}
            checked={selectedValues.includes(item)}
            onCheckedChange={() => press(item)}
            style={styles.row}
          >
            <Checkbox.Label typography="body/s">{item}</Checkbox.Label>
          </Checkbox>
        ))}
        {index < data.length - 1 && <Divider />}
      </View>
    );
  });
}

// The mark stands at the end.
const styles = StyleSheet.create({ row: { flexDirection: 'row-reverse' } });
