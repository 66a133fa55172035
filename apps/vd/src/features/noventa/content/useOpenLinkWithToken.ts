import { links } from '@platform/links';
import { noventaUrl } from '@vd/shell/endpoints';
import { useStore } from '@vd/shell/hooks';

/** Opens a path of the product's site in the browser, where the agent is then signed in. */
export function useOpenLinkWithToken() {
  const { auth, appState } = useStore();
  return (path: string) => {
    const origin = noventaUrl(appState.locale);
    const token = auth.data?.accessToken ?? '';
    links.open(`${origin}/agents/validate?token=${token}&redirectPath=${encodeURIComponent(path)}`);
  };
}

const selectModulePath = (query: Record<string, string>) =>
  `/select-module?${new URLSearchParams(query)}`;

/** Where the agent buys. */
export const shopPaths = {
  modules: selectModulePath({ fromDeskora: 'true', alacarte: 'true' }),
  packages: selectModulePath({ fromDeskora: 'true' }),
  canvasser: selectModulePath({ module: 'canvasser' }),
};
