import { CloudflareFailure } from '@core/http';
import { Button } from '@tessel/button';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { Copier } from './Copier';
import { Messages } from './Messages';
import { NothingToSee } from './NothingToSee';

export interface FailureProps {
  exception: unknown;
  reason: string;
  retry: () => void;
}

const retryText = 'Retry';

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    view: {
      alignSelf: 'center',
      width: '100%',
      maxWidth: 392,
      paddingHorizontal: spacing('x6'),
      gap: spacing('x6'),
    },
    picture: { width: '100%', aspectRatio: 196 / 115 },
    column: { gap: spacing('x4') },
  }),
);

/** Says why something could not be shown, and offers to try again. */
export function ResultFailure({ exception, reason, retry }: FailureProps) {
  const styles = stylesOf(useTessel());
  const rayId =
    exception instanceof CloudflareFailure ? exception.response.headers.get('cf-ray') : null;

  return (
    <View style={styles.view}>
      <View style={styles.picture}>
        <NothingToSee />
      </View>
      <View style={styles.column}>
        <Messages reason={reason} />
        {rayId && <Copier title="Ray ID" id={rayId} />}
        <Button onPress={retry}>
          <Button.Text>{retryText}</Button.Text>
        </Button>
      </View>
    </View>
  );
}
