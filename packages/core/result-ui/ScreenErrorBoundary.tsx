import { crashReports } from '@platform/crash-reports';
import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ResultFailure } from './ResultFailure';
import { reasonOf } from './reasonOf';

interface State {
  /** In a box, since anything may be thrown. */
  failed?: { exception: unknown };
}

interface Props {
  children?: ReactNode;
  /** In place of the usual failure view. */
  fallback?: (retry: () => void) => ReactNode;
}

/** Shows the failure view in place of a screen that cannot be drawn. */
export class ScreenErrorBoundary extends Component<Props, State> {
  override state: State = {};

  static getDerivedStateFromError = (exception: unknown): State => ({ failed: { exception } });

  override componentDidCatch(exception: unknown) {
    crashReports.capture(exception);
  }

  override render() {
    const { failed } = this.state;
    const { children, fallback } = this.props;
    const retry = () => this.setState({ failed: undefined });
    if (!failed) return children;
    if (fallback) return fallback(retry);
    return (
      <View style={styles.screen}>
        <ResultFailure
          exception={failed.exception}
          reason={reasonOf(failed.exception)}
          retry={retry}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({ screen: { flex: 1, justifyContent: 'center' } });
