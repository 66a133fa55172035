import { Text } from '@tessel/text';
import { StyleSheet, View } from 'react-native';
import { ProgressBar } from './ProgressBar';

export const Percentages = () => (
  <View style={styles.column}>
    {[0, 10, 50, 100, 150].map((percentage) => (
      <ProgressBar key={percentage} percentage={percentage} />
    ))}
  </View>
);

export const WithContent = () => (
  <ProgressBar percentage={60}>
    <Text typography="caption/xs" style={styles.content}>
      Uploading
    </Text>
  </ProgressBar>
);

const styles = StyleSheet.create({
  column: { gap: 16 },
  content: { textAlign: 'center', paddingVertical: 4 },
});
