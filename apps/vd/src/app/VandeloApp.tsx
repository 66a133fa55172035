import { UpdateIndicator } from '@platform/updates';
import '@vd/app/provideApp';
import { App } from '@vd/app/App';
import { useBundleUpdate } from '@vd/app/launch/useBundleUpdate';
import { useLaunchLink } from '@vd/app/launch/useLaunchLink';
import { MainScreens } from '@vd/app/navigation/MainScreens';
import { NOOP } from '@vd/base/constants/defaults';
import { LOCALIZATION_CONFIG } from '@vd/base/locale/LOCALIZATION_CONFIG';
import { MAIN_MODALS } from '@vd/base/navigation/routes';
import { appStore } from '@vd/domain/AppStore';
import { firstRoute } from '@vd/domain/session/firstRoute';
import { useLayoutEffect, useState } from 'react';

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
