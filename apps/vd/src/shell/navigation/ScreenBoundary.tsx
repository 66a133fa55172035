import { crashReporter } from '@vd/shell/logging';
import { Component, type PropsWithChildren } from 'react';
import { ScreenMessage } from './ScreenMessage';

/** Keeps a failure within the screen where it happened, which can be opened again. */
export class ScreenBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    crashReporter.captureException(error);
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <ScreenMessage
        title="common.something.went.wrong"
        action="common.retry"
        onAction={() => this.setState({ hasFailed: false })}
      />
    );
  }
}
