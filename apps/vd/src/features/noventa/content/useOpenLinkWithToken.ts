import { links } from '@platform/links';
import { noventaUrl } from '@vd/base/endpoints/urls';
import { useSingleRun } from '@vd/base/hooks/useSingleRun';
import { useStore } from '@vd/domain/useStore';
import { currentTokenOf } from './currentTokenOf';

/** Opens a path of the product's site in the browser, where the agent is then signed in. */
export function useOpenLinkWithToken() {
  const { auth, appState } = useStore();
  const runOnce = useSingleRun();
  return (path: string) =>
    runOnce(async () => {
      const wasLoggedIn = auth.isLoggedIn;
      // The page may have been open for hours.
      const token = await currentTokenOf(auth);
      if (wasLoggedIn && !token) return;
      const origin = noventaUrl(appState.locale);
      const query = `token=${token}&redirectPath=${encodeURIComponent(path)}`;
      await links.open(`${origin}/agents/validate?${query}`);
    });
}

const selectModulePath = (query: Record<string, string>) =>
  `/select-module?${new URLSearchParams(query)}`;

/** Where the agent buys. */
export const shopPaths = {
  modules: selectModulePath({ fromDeskora: 'true', alacarte: 'true' }),
  packages: selectModulePath({ fromDeskora: 'true' }),
  canvasser: selectModulePath({ module: 'canvasser' }),
};
