import { Icons } from '@vd/base/constants/Icons';
import { QuickFilter } from '@vd/kit/QuickFilter';
import { StyleSheet, View } from 'react-native';

export const States = () => (
  <View style={styles.row}>
    <QuickFilter title="Active" isActive />
    <QuickFilter title="Draft" />
    <QuickFilter iconName={Icons.Filter} title={3} isActive isBold />
    <QuickFilter iconName={Icons.Magnify} title={0} />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
