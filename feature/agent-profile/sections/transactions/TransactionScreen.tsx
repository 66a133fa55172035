import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { EditScreenWrapper } from '../../kit/edit-screen/EditScreenWrapper';
import { TransactionLocations } from './TransactionLocations';

export function TransactionScreen() {
  const { label } = useRoute<RouteProp<{ transactions?: { label?: string } }>>().params ?? {};
  return (
    <EditScreenWrapper header={{ title: label }} theme="light" style={styles.body}>
      <TransactionLocations label={label} />
    </EditScreenWrapper>
  );
}

// The list has margins of its own.
const styles = StyleSheet.create({ body: { padding: 0 } });
