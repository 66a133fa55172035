import { lazyScreen } from '@core/navigation';
import { init } from '@orl/app/launch/init';
import { UpToDateContext } from '@orl/app/launch/UpToDateContext';
import { startPatience } from '@orl/domain/session/inTime';
import { followRefreshes } from '@orl/domain/session/keepLogin';
import { splash } from '@platform/splash';
import { UpdateIndicator, updateBundle } from '@platform/updates';
import { useEffect, useState } from 'react';

const AppLauncher = lazyScreen(async () => {
  const [launcher] = await Promise.all([import('@orl/app/launch/AppLauncher'), init()]);
  return launcher.AppLauncher;
});

/** The shell of the second brand. It takes a newer bundle, if there is one, before it begins. */
export function OrlentaApp() {
  const [isReady, setReady] = useState(false);
  const [isUpdating, setUpdating] = useState(false);

  useEffect(() => {
    const subscription = followRefreshes();
    return () => subscription.unsubscribe();
  }, []);

  useEffect(() => {
    const waiting = setTimeout(setReady, startPatience, true);
    updateBundle(() => {
      clearTimeout(waiting);
      setUpdating(true);
    }, startPatience)
      .catch(() => {})
      .finally(() => {
        setUpdating(false);
        setReady(true);
      });
    return () => clearTimeout(waiting);
  }, []);

  useEffect(() => {
    if (isReady) splash.hide();
  }, [isReady]);

  return (
    <>
      <UpdateIndicator visible={isUpdating} />
      <UpToDateContext value={isReady}>
        <AppLauncher />
      </UpToDateContext>
    </>
  );
}
