import { EmptyState } from '@tessel/empty-state';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { Image, StyleSheet } from 'react-native';
import kelpioError from '../assets/images/kelpio-error.png';
import { useTexts } from '../useTexts';

const stylesOf = oncePerTheme(({ borderRadius, color, spacing }) =>
  StyleSheet.create({
    column: { padding: spacing('x4') },
    picture: {
      width: 300,
      height: 176,
      borderWidth: 1,
      borderColor: color('border/active/secondary'),
      borderRadius: borderRadius('medium'),
    },
  }),
);

/** What went wrong is of no use to the agent; asking again is. */
export function KelpioErrorState({ onRetry }: { onRetry?: () => void }) {
  const styles = stylesOf(useTessel());
  const t = useTexts();
  return (
    <EmptyState
      role="alert"
      testID="test-kelpio-error-state"
      picture={<Image source={kelpioError} resizeMode="contain" style={styles.picture} />}
      title={t('errorState.title')}
      body={t('errorState.description')}
      action={t('errorState.refresh')}
      onAction={onRetry}
      style={styles.column}
    />
  );
}
