import { SwitchToggle } from '@vd/kit/SwitchToggle';
import { StyleSheet, View } from 'react-native';

const change = () => undefined;

export const States = () => (
  <View style={styles.row}>
    <SwitchToggle isOn={false} onChangeValue={change} />
    <SwitchToggle isOn onChangeValue={change} />
    <SwitchToggle isOn={false} onChangeValue={change} showIndicator />
    <SwitchToggle isOn onChangeValue={change} showIndicator />
    <SwitchToggle isOn onChangeValue={change} disabled />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 16 } });
