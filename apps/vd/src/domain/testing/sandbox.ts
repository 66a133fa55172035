import { AgentScope, unclearPostings } from '@core/lifecycle';
import { notices } from '@core/notices/tell';
import { deviceStorage } from '@platform/storage';
import { AppStore } from '@vd/domain/AppStore';
import { settling } from '@vd/domain/requests/performOnce';
import { Sandbox } from '../../../../../sandbox/Sandbox';
import { readSettings } from '../../../../../settings/readSettings.js';

// The library's build for Node.js: there is no phone to send a test's requests.
jest.mock('axios', () =>
  jest.requireActual('../../../../../node_modules/axios/dist/node/axios.cjs'),
);

/** Runs for the test file that imports it. Each test begins with a new world and an empty device. */
export let sandbox: Sandbox;

beforeAll(async () => {
  settling.time = 0;
  sandbox = await Sandbox.start();
});

beforeEach(async () => {
  // Answers come when they come: no test can announce to React what each of them changes.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  // What the last test has sent is not to meet the next one.
  sandbox.faults.clear();
  await AgentScope.empty();
  await sandbox.idle();
  sandbox.reset();
  notices.clear();
  await deviceStorage.clear();
  unclearPostings.clear();
});

afterAll(async () => {
  // Else the last requests would be repeated, or looked after, when the test is over.
  await AgentScope.empty();
  await sandbox.stop();
});

/** The stores as after a launch of the app, with the sandbox for all services. */
export async function launch() {
  const store = new AppStore();
  await store.ready;
  const { profile: BUILD_PROFILE } = sandbox.world;
  const { ENDPOINTS } = readSettings({ BUILD_PROFILE, SANDBOX_URL: sandbox.url });
  const endpoints = { ...ENDPOINTS, ENV_SELECT: 'Sandbox' };
  store.configs.setConfigs({ en: endpoints, th: endpoints });
  return store;
}

/** Launches and logs the first agent in. */
export async function launchWithAgent() {
  const store = await launch();
  const username = sandbox.world.agents[0]?.user.username ?? '';
  await store.auth.login({ username, password: 'deskora', grant_type: 'password' });
  await sandbox.idle(); // a login asks more than it waits for
  sandbox.requests = [];
  return store;
}
