import { CrashBoundary } from '@platform/crash-boundary';
import type { PropsWithChildren } from 'react';
import { ScreenMessage } from './ScreenMessage';

/** Keeps a failure within the screen where it happened. */
export const ScreenBoundary = ({ children }: PropsWithChildren) => (
  <CrashBoundary
    fallback={(_, retry) => <ScreenMessage title="common.something.went.wrong" retry={retry} />}
  >
    {children}
  </CrashBoundary>
);
