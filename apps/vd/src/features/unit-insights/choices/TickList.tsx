import { Divider } from '@tessel/divider';
import { Icon } from '@tessel/icon';
import { CheckOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import type { UnitType } from '../past-transactions';

interface TickListProps {
  data: readonly UnitType[];
  selectedValue?: string;
  onSelect: (chosen: string) => void;
}

/** Groups with their parts, of which any one is chosen. */
export const TickList = ({ data, selectedValue, onSelect }: TickListProps) =>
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
      style={[styles.row, { paddingVertical: spacing('x3'), paddingLeft: isGroup ? 0 : 12 }]}
    >
      <Text
        typography={isGroup ? 'label/m' : 'body/s'}
        color={isGroup ? 'text/active/primary' : 'text/active/secondary'}
        style={styles.text}
      >
        {text}
      </Text>
      {isChosen && <Icon icon={CheckOutline} width={spacing('x5')} height={spacing('x5')} />}
    </Surface.Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  text: { flex: 1 },
});
