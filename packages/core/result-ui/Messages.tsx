import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';

export const Messages = ({ reason }: { reason: string }) => (
  <View style={{ gap: useTessel().spacing('x2') }}>
    <Text typography="label/l" style={styles.centred}>
      Oops, something went wrong!
    </Text>
    <Text typography="body/xs" color="text/active/secondary" style={styles.centred}>
      {reason}
    </Text>
  </View>
);

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
