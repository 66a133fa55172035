import { HomeDoorHouseFill, HomeDoorHouseOutline } from '@tessel/icons';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SelectionCard } from './SelectionCard';

export function Pair() {
  const [chosen, choose] = useState('Residential');
  return (
    <View style={styles.pair}>
      {['Residential', 'Commercial'].map((label) => (
        <SelectionCard
          key={label}
          id={label}
          icon={label === chosen ? HomeDoorHouseFill : HomeDoorHouseOutline}
          label={label}
          isSelected={label === chosen}
          onPress={() => choose(label)}
          style={styles.card}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 12 },
  card: { flex: 1 },
});
