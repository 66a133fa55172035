import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { Image, StyleSheet, View } from 'react-native';
import kelpioError from '../assets/images/kelpio-error.png';
import { useTexts } from '../useTexts';

const stylesOf = oncePerTheme(({ borderRadius, color, spacing }) =>
  StyleSheet.create({
    column: { alignItems: 'center', gap: spacing('x3'), padding: spacing('x4') },
    picture: {
      width: 300,
      height: 176,
      borderWidth: 1,
      borderColor: color('border/active/secondary'),
      borderRadius: borderRadius('medium'),
    },
    centred: { textAlign: 'center' },
  }),
);

/** What went wrong is of no use to the agent; asking again is. */
export function KelpioErrorState({ onRetry }: { onRetry?: () => void }) {
  const styles = stylesOf(useTessel());
  const t = useTexts();
  return (
    <View testID="test-kelpio-error-state" role="alert" style={styles.column}>
      <Image source={kelpioError} resizeMode="contain" style={styles.picture} />
      <Text role="heading" typography="title/xs" style={styles.centred}>
        {t('errorState.title')}
      </Text>
      <Text typography="body/s" color="text/active/secondary" style={styles.centred}>
        {t('errorState.description')}
      </Text>
      {onRetry && (
        <Button onPress={onRetry}>
          <Button.Text>{t('errorState.refresh')}</Button.Text>
        </Button>
      )}
    </View>
  );
}
