import { Config, EnvModule } from '@core/env';
import { HostHttpAuthenticationClient } from '@core/host-network/HostHttpAuthenticationClient';
import { HttpClient, OnHttpFailureBeforeError } from '@core/http';
import { createContainer } from '@core/injection';
import { AgentScope } from '@core/lifecycle';
import { StorageModule } from '@core/storage';
import { setUpContainer } from '@core/usecase';
import { type Atom, createStore } from 'jotai';
import { Sandbox } from '../../../sandbox/Sandbox';
import { readSettings } from '../../../settings/readSettings';
import { agentIdAtom } from '../state/rootAtoms';

// The library's build for Node.js: there is no phone to send a test's requests.
jest.mock('axios', () => jest.requireActual('../../../node_modules/axios/dist/node/axios.cjs'));
jest.mock('@platform/uploads/fileField');

/** Runs for the test file that imports it. Each test begins with a new world. */
export let sandbox: Sandbox;

beforeAll(async () => {
  sandbox = await Sandbox.start();
});

beforeEach(async () => {
  // What the last test has sent is not to meet the next one.
  sandbox.faults.clear();
  await sandbox.idle();
  sandbox.reset();
  const { ORIGINS } = readSettings({ SANDBOX_URL: sandbox.url });
  jest.replaceProperty(Config, 'ORIGINS', ORIGINS);
  await AgentScope.empty();
});

const watches: (() => void)[] = [];
afterEach(() => {
  for (const end of watches.splice(0)) end();
});

afterAll(async () => {
  await AgentScope.empty(); // what is still asked again
  await sandbox.stop();
});

/** The feature's atoms and services, for one of the sandbox's agents: the first has every right. */
export function launch(index = 0) {
  const agent = sandbox.world.agents[index];
  if (!agent) throw new Error(`No agent ${index}`);
  const { accessToken } = sandbox.world.tokens.issue(agent);
  const authorize = {
    init: (request: { headers: object }) => {
      Object.assign(request.headers, { Authorization: `Bearer ${accessToken}` });
    },
  };

  const container = createContainer();
  container.load(EnvModule, StorageModule);
  container
    .bind(HttpClient)
    .toConstantValue(new HostHttpAuthenticationClient([authorize], new OnHttpFailureBeforeError()));
  const store = createStore();
  setUpContainer(store, container);
  store.set(agentIdAtom, agent.user.agentId);
  return { container, store, agentId: agent.user.agentId };
}

type Store = ReturnType<typeof createStore>;

/** Waits until an atom has a value of which this is true, and watches it until the test ends. */
export const until = <T>(store: Store, atom: Atom<T>, isThere: (value: T) => unknown) =>
  new Promise<T>((resolve) => {
    const check = () => {
      const value = store.get(atom);
      if (isThere(value)) resolve(value);
    };
    watches.push(store.sub(atom, check));
    check();
  });
