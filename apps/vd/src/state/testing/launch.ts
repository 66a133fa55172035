import type { Sandbox } from '../../../../../sandbox/Sandbox';
import { readSettings } from '../../../../../settings/readSettings';
import { AppStore } from '../AppStore';

/** The stores as after a launch of the app, with the sandbox for all services. */
export async function launch({ url, world }: Sandbox) {
  const store = new AppStore();
  await store.ready;
  const { ENDPOINTS } = readSettings({ BUILD_PROFILE: world.profile, SANDBOX_URL: url });
  const endpoints = { ...ENDPOINTS, ENV_SELECT: 'Sandbox' };
  store.configs.setConfigs({ en: endpoints, th: endpoints });
  return store;
}

/** Launches and logs the agent in; the requests of that are forgotten. */
export async function launchWithAgent(sandbox: Sandbox) {
  const store = await launch(sandbox);
  const username = sandbox.world.agents[0]?.user.username ?? '';
  await store.auth.login({ username, password: 'deskora', grant_type: 'password' });
  sandbox.requests = [];
  return store;
}
