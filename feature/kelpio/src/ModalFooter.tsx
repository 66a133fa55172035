import { Button } from '@tessel/button';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Action {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  loading?: boolean;
}

/** Two buttons of one width, the second of which goes on. */
export function ModalFooter({ secondary, primary }: { secondary: Action; primary: Action }) {
  const { color, spacing } = useTessel();
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      style={[
        styles.row,
        {
          gap: spacing('x3'),
          padding: spacing('x4'),
          paddingBottom: bottom || spacing('x4'),
          borderTopColor: color('border/active/secondary'),
        },
      ]}
    >
      {[secondary, primary].map(({ label, ...button }, index) => (
        <Button
          key={label}
          type={index === 0 ? 'secondary' : 'primary'}
          style={styles.button}
          {...button}
        >
          <Button.Text>{label}</Button.Text>
        </Button>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderTopWidth: 1 },
  button: { flex: 1 },
});
