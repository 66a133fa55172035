import { UpdateIndicator } from '@platform/updates';
import { NOOP } from '@vd/shell/constants/defaults';
import { LOCALIZATION_CONFIG } from '@vd/shell/constants/LOCALIZATION_CONFIG';
import { MAIN_MODALS } from '@vd/shell/constants/routes';
import { useBundleUpdate } from '@vd/shell/launch/useBundleUpdate';
import { useLaunchLink } from '@vd/shell/launch/useLaunchLink';
import { firstRoute } from '@vd/shell/navigation/firstRoute';
import { MainScreens } from '@vd/shell/navigation/MainScreens';
import { appStore } from '@vd/state/AppStore';
import { useLayoutEffect, useState } from 'react';
import { App } from './App';

const loadTexts = () => LOCALIZATION_CONFIG[appStore.appState.locale]?.();

async function loadSession() {
  await appStore.ready;
  if (firstRoute(appStore) === MAIN_MODALS) await MainScreens.load();
}

/** The first screen depends on the stored session, and speaks the agent's language. */
async function prepare() {
  await Promise.all([loadSession(), loadTexts()]); // hardly anybody leaves the first language
  await loadTexts();
}

let isReady = false;
// What could not be read counts as missing.
const ready = prepare()
  .catch(NOOP)
  .then(() => {
    isReady = true;
  });

/** The main shell: it starts with the link that opened it, and takes a newer bundle if there is one. */
export function VandeloApp() {
  const initialDeepLink = useLaunchLink();
  const isUpdating = useBundleUpdate();
  const [isPrepared, setPrepared] = useState(isReady);

  useLayoutEffect(() => {
    ready.then(() => setPrepared(true));
  }, []);

  return (
    <>
      <UpdateIndicator visible={isUpdating} />
      {isPrepared && <App initialDeepLink={initialDeepLink} />}
    </>
  );
}
