import { type BuildProfileId, buildProfileId, Config } from '@core/env';
import { HostHttpAuthenticationClient } from '@core/host-network/HostHttpAuthenticationClient';
import { HttpClient, OnHttpFailureBeforeError } from '@core/http';
import { createContainer } from '@core/injection';
import { NonPersistentDatabase } from '@core/local-database';
import { AuthTokenRecord, mmkvId } from '@core/storage';
import { defaultStore } from '@platform/storage';
import { Sandbox } from '../../../../../sandbox/Sandbox';
import { readSettings } from '../../../../../settings/readSettings';

// The library's build for Node.js: there is no phone to send a test's requests.
jest.mock('axios', () =>
  jest.requireActual('../../../../../node_modules/axios/dist/node/axios.cjs'),
);

/** The services that `signIn` has started. */
export let sandbox: Sandbox;
afterEach(() => sandbox?.stop());

/** A container of a build in which an agent of its market has signed in, with nothing stored yet. */
export async function signIn(profile: BuildProfileId = 'sg') {
  sandbox = await Sandbox.start({ profile });
  const { ORIGINS } = readSettings({ BUILD_PROFILE: profile, SANDBOX_URL: sandbox.url });
  jest.replaceProperty(Config, 'ORIGINS', ORIGINS);

  const container = createContainer();
  container.bind(buildProfileId).toConstantValue(profile);
  container.bind(mmkvId).toConstantValue(defaultStore());
  container.bind(NonPersistentDatabase).toConstantValue(new NonPersistentDatabase('app'));
  const tokens = container.get(AuthTokenRecord);
  const authorize = {
    init: ({ headers }: { headers: object }) =>
      Object.assign(headers, { Authorization: `Bearer ${tokens.get()?.accessToken}` }),
  };
  container
    .bind(HttpClient)
    .toConstantValue(new HostHttpAuthenticationClient([authorize], new OnHttpFailureBeforeError()));
  logIn(tokens, 0);
  return container;
}

/** Gives the device the tokens of another agent. */
export function logIn(tokens: AuthTokenRecord, agentIndex: number) {
  const agent = sandbox.world.agents[agentIndex];
  if (agent) tokens.set(sandbox.world.tokens.issue(agent));
}

/** What a service was asked for so far. */
export const asked = (service: string) =>
  sandbox.requests.map(({ line }) => line).filter((line) => line.includes(` /${service}/`));
