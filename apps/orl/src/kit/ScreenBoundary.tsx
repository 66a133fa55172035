/*
 * Wraps a screen so that an error thrown while rendering it is replaced by a page with a retry,
 * and a way back where there is one. While the children suspend, nothing is shown, as the Suspense
 * has no fallback.
 */
import { t } from '@orl/base/texts/t';
import { Pieces } from '@orl/base/theme/Pieces';
import { Button } from '@orl/kit/Button';
import { ErrorView } from '@orl/kit/ErrorView';
import { CrashBoundary } from '@platform/crash-boundary';
import { useNavigation } from '@react-navigation/native';
import { type PropsWithChildren, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';

/** Keeps a failure within the screen where it happened. */
export const ScreenBoundary = ({ children }: PropsWithChildren) => (
  <CrashBoundary fallback={(_, retry) => <FailedScreen retry={retry} />}>
    <Suspense>{children}</Suspense>
  </CrashBoundary>
);

/**
 * Uses the navigation hook, so the boundary has to stand inside a navigator.
 */
function FailedScreen({ retry }: { retry: () => void }) {
  const navigation = useNavigation();
  return (
    <View style={styles.screen}>
      <ErrorView actionLabel={t('try_again')} action={retry} />
      {navigation.canGoBack() && <Button title={t('back')} onPress={navigation.goBack} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { ...Pieces.screen, justifyContent: 'center' },
});
