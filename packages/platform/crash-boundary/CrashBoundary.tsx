import { crashReports } from '@platform/crash-reports';
import { Component, type ReactNode } from 'react';

interface State {
  /** In a box, since anything may be thrown. */
  failed?: { exception: unknown };
}

interface Props {
  children?: ReactNode;
  fallback: (exception: unknown, retry: () => void) => ReactNode;
  /** Called when the failure has been drawn. */
  onFailure?: () => void;
}

/** Reports what cannot be drawn, and draws something else in its place. */
export class CrashBoundary extends Component<Props, State> {
  override state: State = {};

  static getDerivedStateFromError = (exception: unknown): State => ({ failed: { exception } });

  override componentDidCatch(exception: unknown) {
    crashReports.capture(exception);
    this.props.onFailure?.();
  }

  readonly retry = () => this.setState({ failed: undefined });

  override render() {
    const { failed } = this.state;
    return failed ? this.props.fallback(failed.exception, this.retry) : this.props.children;
  }
}
