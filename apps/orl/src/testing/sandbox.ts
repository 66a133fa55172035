import { AgentScope } from '@core/lifecycle';
import { FakeServices } from '@core/services/testing/FakeServices';
import { setUpContainer } from '@core/usecase';
import { GraphqlClient } from '@orl/domain/graphql/GraphqlClient';
import { keepLogin } from '@orl/domain/session/keepLogin';
import { deviceStorage } from '@platform/storage';
import { getDefaultStore } from 'jotai';
import { Sandbox } from '../../../../sandbox/Sandbox';

/** Runs for the test file that imports it. Each test begins with a new world and an empty device. */
export let sandbox: Sandbox;

const { default: axios } = jest.requireActual('../../../../node_modules/axios/dist/node/axios.cjs');

/** There is no phone to send a test's requests. The settings name the sandbox by its usual port. */
async function send(address: string, { method, headers, body }: RequestInit = {}) {
  const reply = await axios.request({
    url: address.replace('http://localhost:4400', sandbox.url),
    method,
    headers,
    data: body,
    responseType: 'text',
    transformResponse: (text: string) => text,
    validateStatus: () => true,
  });
  const given = Object.entries<string | string[]>(reply.headers);
  const replyHeaders = given.map(([name, value]): [string, string] => [name, String(value)]);
  return new Response(reply.data, { status: reply.status, headers: replyHeaders });
}

beforeAll(async () => {
  sandbox = await Sandbox.start({ profile: 'orl' });
});

beforeEach(async () => {
  // Answers come when they come: no test can announce to React what each of them changes.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  jest.restoreAllMocks();
  jest.spyOn(globalThis, 'fetch').mockImplementation(send as typeof fetch);
  setUpContainer(getDefaultStore(), new FakeServices().container()); // shared features are out of reach
  // What the last test has sent is not to meet the next one.
  sandbox.faults.clear();
  await AgentScope.empty();
  await sandbox.idle();
  sandbox.reset();
  await deviceStorage.clear();
});

afterAll(() => sandbox.stop());

export const newClient = () =>
  new GraphqlClient({
    uri: `${sandbox.url}/orlenta/pro/pelmo/graphql`,
    xSource: 'app',
    xMarket: 'MY',
    fetchPolicy: 'no-cache',
  });

/** Stores the login of an agent of the sandbox, as an earlier launch has left it. */
export async function signIn(agent = sandbox.world.agents[0]) {
  if (!agent) throw new Error('The sandbox has no agent.');
  const { accessToken, refreshToken } = sandbox.world.tokens.issue(agent);
  await keepLogin({ auth_at: accessToken, auth_idt: accessToken, auth_rt: refreshToken });
}
