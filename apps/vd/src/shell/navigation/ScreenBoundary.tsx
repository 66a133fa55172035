import { CrashBoundary } from '@platform/crash-boundary';
import type { PropsWithChildren } from 'react';
import { ScreenMessage } from './ScreenMessage';

/** Keeps a failure within the screen where it happened, which can be drawn anew. */
export const ScreenBoundary = ({ children }: PropsWithChildren) => (
  <CrashBoundary
    fallback={(_, retry) => (
      <ScreenMessage title="common.something.went.wrong" action="common.retry" onAction={retry} />
    )}
  >
    {children}
  </CrashBoundary>
);
