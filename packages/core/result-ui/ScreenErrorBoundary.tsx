import { crashReports } from '@platform/crash-reports';
import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ResultFailure } from './ResultFailure';
import { reasonOf } from './reasonOf';

interface State {
  /** In a box, since anything may be thrown. */
  failed?: { exception: unknown };
}

/** Shows the failure view in place of a screen that cannot be drawn. */
export class ScreenErrorBoundary extends Component<{ children?: ReactNode }, State> {
  override state: State = {};

  static getDerivedStateFromError = (exception: unknown): State => ({ failed: { exception } });

  override componentDidCatch(exception: unknown) {
    crashReports.capture(exception);
  }

  override render() {
    const { failed } = this.state;
    if (!failed) return this.props.children;
    return (
      <View style={styles.screen}>
        <ResultFailure
          exception={failed.exception}
          reason={reasonOf(failed.exception)}
          retry={() => this.setState({ failed: undefined })}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({ screen: { flex: 1, justifyContent: 'center' } });
