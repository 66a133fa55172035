import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Chip, type ChipProps } from './Chip';

const Chips = (props: ChipProps) => {
  const [chosen, setChosen] = useState('Sale');
  return (
    <View style={styles.row}>
      {['All', 'Sale', 'Rent', 'Room', 'New project'].map((filter) => (
        <Chip key={filter} active={filter === chosen} onPress={() => setChosen(filter)} {...props}>
          <Chip.Text>{filter}</Chip.Text>
        </Chip>
      ))}
    </View>
  );
};

export const Choice = () => <Chips />;
export const Disabled = () => <Chips disabled />;

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
