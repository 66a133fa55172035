import { CrashBoundary } from '@platform/crash-boundary';
import { crashReports } from '@platform/crash-reports';
import { type ComponentType, Suspense, useLayoutEffect, useState } from 'react';
import { type Bootable, bootstrap } from './bootstrap';
import { PhoneRoot } from './PhoneRoot';
import { StartFailure } from './StartFailure';

/** The app that the modules make. Its first render starts it, once for the whole run. */
export function modularApp(modules: Bootable) {
  let started: Promise<ComponentType> | undefined;
  const start = () => {
    started ??= bootstrap(modules).catch((error) => {
      crashReports.capture(error);
      return StartFailure;
    });
    return started;
  };

  return () => {
    // Not a lazy component: React shows one that has begun to load no sooner than after 300 ms.
    const [Bootstrapped, show] = useState<ComponentType>();
    // Not after the first frame, which has nothing to show.
    useLayoutEffect(() => {
      start().then((component) => show(() => component));
    }, []);
    return (
      <PhoneRoot>
        <CrashBoundary fallback={() => <StartFailure />}>
          <Suspense>{Bootstrapped && <Bootstrapped />}</Suspense>
        </CrashBoundary>
      </PhoneRoot>
    );
  };
}
