import { Checkbox } from '@vd/kit/Checkbox';
import { StyleSheet, View } from 'react-native';

export const Types = () => (
  <View style={styles.row}>
    {Object.values(Checkbox.types).flatMap((type) =>
      [false, true].map((isChecked) => (
        <Checkbox key={`${type}${isChecked}`} type={type} isChecked={isChecked} />
      )),
    )}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 16 } });
