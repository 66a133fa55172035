import { Button } from '@tessel/button';
import { useTessel } from '@tessel/theme';
import { EmptyState, type EmptyStateProps } from '@vd/kit/empty-state';
import { StyleSheet, View } from 'react-native';

interface Props extends Pick<EmptyStateProps, 'title' | 'body' | 'imageSource'> {
  buttonText: string;
  onButtonPress: () => void;
}

/** Stands in the place of a list without entries, and leads on. */
export function EmptyView({ buttonText, onButtonPress, ...emptyState }: Props) {
  const { spacing } = useTessel();
  return (
    <View style={[styles.view, { gap: spacing('x5'), padding: spacing('x4') }]}>
      <EmptyState {...emptyState} />
      <Button type="primary" onPress={onButtonPress} style={styles.button}>
        <Button.Text>{buttonText}</Button.Text>
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, justifyContent: 'center' },
  button: { alignSelf: 'center' },
});
