import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { NothingToSee } from './NothingToSee';

interface Props {
  title: string;
  description: string;
  retryText: string;
  onRetry: () => void;
  testID?: string;
}

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    column: { width: '100%', maxWidth: 392, padding: spacing('x4'), gap: spacing('x4') },
    picture: { width: '100%', aspectRatio: 41 / 24 },
    texts: { gap: spacing('x2') },
    centred: { textAlign: 'center' },
  }),
);

/** Says in a feature's own words that something did not load, and offers to try again. */
export function RetryNotice({ title, description, retryText, onRetry, testID }: Props) {
  const styles = stylesOf(useTessel());
  return (
    <View style={styles.column} testID={testID}>
      <View style={styles.picture}>
        <NothingToSee />
      </View>
      <View style={styles.texts}>
        <Text typography="label/l" style={styles.centred}>
          {title}
        </Text>
        <Text typography="body/s" color="text/active/secondary" style={styles.centred}>
          {description}
        </Text>
      </View>
      <Button onPress={onRetry}>
        <Button.Text>{retryText}</Button.Text>
      </Button>
    </View>
  );
}
