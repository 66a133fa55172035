import { LoadingIndicator } from '@core/result-ui';
import { OverScreens } from '@core/sheets';
import { onBackPress } from '@platform/back-button';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoading } from './useLoading';

function Overlay({ message }: { message?: string }) {
  useEffect(() => onBackPress(() => {}), []); // nothing to go back from while it shows
  return (
    <View testID="loading-overlay" accessibilityViewIsModal style={styles.overlay}>
      <LoadingIndicator message={message} />
    </View>
  );
}

/** Covers the whole app, sheets included, until the feature no longer waits. */
export function LoadingContainer() {
  const { isLoading, message } = useLoading();
  return (
    isLoading && (
      <OverScreens>
        <Overlay message={message} />
      </OverScreens>
    )
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
