import { links } from '@platform/links';
import { noventaUrl } from '@vd/shell/endpoints';
import { useStore } from '@vd/shell/hooks';
import { useSingleRun } from '@vd/shell/hooks/useSingleRun';

/** Opens a path of the product's site in the browser, where the agent is then signed in. */
export function useOpenLinkWithToken() {
  const { auth, appState } = useStore();
  const runOnce = useSingleRun();
  return (path: string) =>
    runOnce(async () => {
      const { accessTokenExpiresAt: end = 0 } = auth.data ?? {};
      // The page may have been open for hours. Any request of the agent brings the next token.
      if (auth.data && new Date(end) < new Date()) {
        await auth.getUserData();
        if (!auth.data) return;
      }
      const origin = noventaUrl(appState.locale);
      const query = `token=${auth.data?.accessToken ?? ''}&redirectPath=${encodeURIComponent(path)}`;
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
