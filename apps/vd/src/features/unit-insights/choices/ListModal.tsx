import { Divider } from '@tessel/divider';
import { Icon } from '@tessel/icon';
import { CheckOutline } from '@tessel/icons';
import { Checkbox, RadioGroup } from '@tessel/selection';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { BottomModalView } from '@vd/kit/BottomModalView';
import { StyleSheet, View } from 'react-native';
import {
  handleChildItemSelection,
  type ItemPlace,
  type UnitType,
} from '../past-transactions/unitTypes';
import { ModalVariant } from '../store/transactionCodes';

/** What is offered, and what is told of a choice. */
export type ListChoice =
  | {
      variant: typeof ModalVariant.Check;
      data: readonly UnitType[];
      selectedValues: readonly string[];
      onSelect: (chosen: string[]) => void;
    }
  | {
      variant: typeof ModalVariant.Radio;
      data: readonly string[];
      selectedValue?: string;
      onSelect: (chosen: string) => void;
    }
  | {
      variant: typeof ModalVariant.Tick;
      data: readonly UnitType[];
      selectedValue?: string;
      onSelect: (chosen: string) => void;
    };

interface ListModalProps {
  title: string;
  isVisible: boolean;
  setVisible: (isVisible: boolean) => void;
  choice: ListChoice;
}

function List({ choice }: Pick<ListModalProps, 'choice'>) {
  switch (choice.variant) {
    case ModalVariant.Check:
      return <CheckList {...choice} />;
    case ModalVariant.Radio:
      return <RadioList {...choice} />;
    default:
      return <TickList {...choice} />;
  }
}

/** A sheet with something to choose from. It stays open until it is closed. */
export function ListModal({ title, isVisible, setVisible, choice }: ListModalProps) {
  const close = () => setVisible(false);
  return (
    <BottomModalView title={title} isVisible={isVisible} onClosePress={close} onDismiss={close}>
      <List choice={choice} />
    </BottomModalView>
  );
}

interface CheckListProps {
  data: readonly UnitType[];
  selectedValues: readonly string[];
  onSelect: (chosen: string[]) => void;
}

const marks = { checked: true, partial: 'indeterminate' } as const;

/** Groups with their parts, of which several may be chosen. */
function CheckList({ data, selectedValues, onSelect }: CheckListProps) {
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

const childrenOf = ({ sublist = [] }: UnitType) => sublist.map(({ item }) => item);

/** Where a text stands in the list. The name of a group comes before the same name within one. */
function findItemInfo(text: string, list: readonly UnitType[]): ItemPlace | undefined {
  const group = list.find(({ item }) => item === text);
  const category = group ?? list.find((one) => childrenOf(one).includes(text));
  if (!category) return undefined;
  return { type: group ? 'master' : 'child', category, children: childrenOf(category) };
}

/** How much of a group is chosen. */
function getParentGroupIcon(group: UnitType, chosen: readonly string[]) {
  const children = childrenOf(group);
  if (chosen.includes(group.item) || (children.length > 0 && children.every(isChosen))) {
    return 'checked';
  }
  return children.some(isChosen) ? 'partial' : undefined;

  function isChosen(item: string) {
    return chosen.includes(item);
  }
}

interface RadioListProps {
  data: readonly string[];
  selectedValue?: string;
  onSelect: (chosen: string) => void;
}

/** Lines of which one is chosen. */
const RadioList = ({ data, selectedValue, onSelect }: RadioListProps) => (
  <RadioGroup
    value={selectedValue}
    onValueChange={(value) => {
      if (value) onSelect(value);
    }}
  >
    {data.map((item) => (
      <RadioGroup.Radio key={item} value={item}>
        <RadioGroup.Radio.Label>{item}</RadioGroup.Radio.Label>
      </RadioGroup.Radio>
    ))}
  </RadioGroup>
);

interface TickListProps {
  data: readonly UnitType[];
  selectedValue?: string;
  onSelect: (chosen: string) => void;
}

/** Groups with their parts, of which any one is chosen. */
const TickList = ({ data, selectedValue, onSelect }: TickListProps) =>
  data.map((group, index) => (
    <View key={group.item}>
      {[group, ...(group.sublist ?? [])].map(({ item }) => (
        <TickRow
          key={item}
          text={item}
          isGroup={item === group.item}
          isChosen={item === selectedValue}
          onPress={() => onSelect(item)}
        />
      ))}
      {index < data.length - 1 && <Divider />}
    </View>
  ));

interface TickRowProps {
  text: string;
  isGroup: boolean;
  isChosen: boolean;
  onPress: () => void;
}

function TickRow({ text, isGroup, isChosen, onPress }: TickRowProps) {
  const { spacing } = useTessel();
  return (
    <Surface.Pressable
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[
        tickListStyles.row,
        { paddingVertical: spacing('x3'), paddingLeft: isGroup ? 0 : 12 },
      ]}
    >
      <Text
        typography={isGroup ? 'label/m' : 'body/s'}
        color={isGroup ? 'text/active/primary' : 'text/active/secondary'}
        style={tickListStyles.text}
      >
        {text}
      </Text>
      {isChosen && <Icon icon={CheckOutline} width={spacing('x5')} height={spacing('x5')} />}
    </Surface.Pressable>
  );
}

const tickListStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  text: { flex: 1 },
});
