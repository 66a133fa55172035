import { Covered } from '@core/sheets/Covered';
import { CrashBoundary } from '@platform/crash-boundary';
import { Observer } from 'mobx-react-lite';
import { type ReactNode, Suspense } from 'react';
import type { Shown } from './Shown';

interface LayerProps<Content> {
  shown: Shown<Content>;
  /** The page that nobody gets to meanwhile. */
  over?: ReactNode;
  children: (content: Content) => ReactNode;
}

/**
 * Draws an overlay while it has something to show. Only the layer itself draws again for it, and one
 * that fails closes, while the screen beneath goes on.
 */
export function Layer<Content>({ shown, over, children }: LayerProps<Content>) {
  const draw = () =>
    shown.content !== undefined && (
      <CrashBoundary fallback={() => null} onFailure={shown.close}>
        <Suspense>{children(shown.content)}</Suspense>
      </CrashBoundary>
    );
  return <Observer>{() => (over ? <Covered layer={draw()}>{over}</Covered> : draw())}</Observer>;
}
