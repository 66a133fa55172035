import { Spinner } from '@tessel/spinner';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet } from 'react-native';

interface Props {
  message?: string;
  mode?: 'dark' | 'light';
}

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    card: {
      padding: spacing('x6'),
      gap: spacing('x2'),
      alignItems: 'center',
      justifyContent: 'center',
    },
  }),
);

/** A card to lay over a screen while it waits. */
export function LoadingIndicator({ message, mode = 'dark' }: Props) {
  const styles = stylesOf(useTessel());
  const isDark = mode === 'dark';
  return (
    <Surface
      backgroundColor={isDark ? 'fill/active/tertiary' : 'fill/inactive/primary'}
      borderRadius="medium"
      style={styles.card}
    >
      <Spinner color={isDark ? 'light' : 'dark'} />
      {message && (
        <Text typography="label/l" color={isDark ? 'text/active/tertiary' : 'text/active/primary'}>
          {message}
        </Text>
      )}
    </Surface>
  );
}
