import { Surface } from '@tessel/surface';
import { StyleSheet } from 'react-native';
import { Spinner } from './Spinner';

export const Sizes = () => (
  <Surface style={styles.row}>
    <Spinner size="xsmall" />
    <Spinner size="small" />
    <Spinner />
  </Surface>
);

export const Colours = () => (
  <Surface backgroundColor="fill/active/primary" style={styles.row}>
    <Spinner color="light" />
    <Surface backgroundColor="surface" style={styles.row}>
      <Spinner color="dark" />
      <Spinner color="red" />
      <Spinner color="orange" />
      <Spinner color="green" />
    </Surface>
  </Surface>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 8 },
});
