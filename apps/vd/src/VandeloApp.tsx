import { splash } from '@platform/splash';
import { LOCALIZATION_CONFIG } from '@vd/shell/constants/LOCALIZATION_CONFIG';
import { appStore } from '@vd/state/AppStore';
import { useEffect, useState } from 'react';
import { App } from './App';

/** The first screen depends on the stored session, and speaks the agent's language. */
const prepare = async () => {
  await appStore.ready;
  await LOCALIZATION_CONFIG[appStore.appState.locale]?.();
};

export function VandeloApp() {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    prepare().finally(() => {
      setReady(true);
      splash.hide();
    });
  }, []);
  return isReady && <App />;
}
