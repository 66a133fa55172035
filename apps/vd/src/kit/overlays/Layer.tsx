import { CrashBoundary } from '@platform/crash-boundary';
import { Observer } from 'mobx-react-lite';
import { type ReactNode, Suspense } from 'react';
import type { Shown } from './Shown';

interface LayerProps<Content> {
  shown: Shown<Content>;
  children: (content: Content) => ReactNode;
}

/**
 * Draws an overlay while it has something to show. Only the layer itself draws again for it, and one
 * that fails closes, while the screen beneath goes on.
 */
export const Layer = <Content,>({ shown, children }: LayerProps<Content>) => (
  <Observer>
    {() =>
      shown.content !== undefined && (
        <CrashBoundary fallback={() => null} onFailure={shown.close}>
          <Suspense>{children(shown.content)}</Suspense>
        </CrashBoundary>
      )
    }
  </Observer>
);
