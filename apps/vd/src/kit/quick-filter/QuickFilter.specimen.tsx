import { Icons } from '@vd/shell/constants/Icons';
import { StyleSheet, View } from 'react-native';
import { QuickFilter } from '.';

export const States = () => (
  <View style={styles.row}>
    <QuickFilter title="Active" isActive />
    <QuickFilter title="Draft" />
    <QuickFilter iconName={Icons.Filter} title={3} isActive isBold />
    <QuickFilter iconName={Icons.Magnify} title={0} />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
