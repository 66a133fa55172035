import { crashReporter } from '@vd/shell/logging';
import { Observer } from 'mobx-react-lite';
import { Component, type PropsWithChildren, type ReactNode, Suspense } from 'react';
import type { Shown } from './Shown';

interface LayerProps<Content> {
  shown: Shown<Content>;
  children: (content: Content) => ReactNode;
}

/** Draws an overlay while it has something to show. Only the layer itself draws again for it. */
export const Layer = <Content,>({ shown, children }: LayerProps<Content>) => (
  <Observer>
    {() =>
      shown.content !== undefined && (
        <Boundary onFailure={shown.close}>
          <Suspense>{children(shown.content)}</Suspense>
        </Boundary>
      )
    }
  </Observer>
);

/** Closes an overlay that fails. The screen beneath goes on. */
class Boundary extends Component<PropsWithChildren<{ onFailure: () => void }>> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    crashReporter.captureException(error);
    this.props.onFailure();
  }

  override render() {
    return !this.state.hasFailed && this.props.children;
  }
}
