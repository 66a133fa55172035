import { CrashBoundary } from '@platform/crash-boundary';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { ResultFailure } from './ResultFailure';
import { reasonOf } from './reasonOf';

/** Shows the failure view in place of a screen that cannot be drawn. */
export const ScreenErrorBoundary = ({ children }: PropsWithChildren) => (
  <CrashBoundary
    fallback={(exception, retry) => (
      <View style={styles.screen}>
        <ResultFailure exception={exception} reason={reasonOf(exception)} retry={retry} />
      </View>
    )}
  >
    {children}
  </CrashBoundary>
);

const styles = StyleSheet.create({ screen: { flex: 1, justifyContent: 'center' } });
