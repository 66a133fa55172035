import axios from 'axios';
import { Hono } from 'hono';
import { graphql, OperationRefused } from './graphql';
import { Sandbox } from './Sandbox';
import type { Env } from './World';

jest.mock('axios', () => jest.requireActual('../node_modules/axios/dist/node/axios.cjs'));

let sandbox: Sandbox;

beforeAll(async () => {
  sandbox = await Sandbox.start();
});
afterAll(() => sandbox.stop());
beforeEach(() => sandbox.reset());

const call = async (path: string) =>
  (await axios.get(sandbox.url + path, { validateStatus: () => true })).status;

test('faults meet the requests they were ordered for, as often as ordered', async () => {
  sandbox.faults.order({ request: 'GET /flags', status: 503, times: 2 });
  sandbox.faults.order({ request: 'GET /outage', drop: true });

  expect(await call('/updates/newest')).toBe(200);
  expect(await call('/flags/flags')).toBe(503);
  await expect(call('/outage')).rejects.toThrow();
  expect(await call('/flags/flags')).toBe(503);
  expect(await call('/flags/flags')).toBe(200);
});

test('a held answer arrives after those of later requests', async () => {
  const arrived: number[] = [];
  sandbox.faults.order({ request: 'updates/newest', hold: true });

  const first = call('/updates/newest').then(() => arrived.push(1));
  await sandbox.faults.whenHeld();
  await call('/updates/newest').then(() => arrived.push(2));
  sandbox.faults.release();
  await first;

  expect(arrived).toEqual([2, 1]);
});

test('a call that no service knows is marked, a refused one is not', async () => {
  await call('/updates/oldest?from=1');
  await call('/mobile-bff/users/me');

  expect(sandbox.requests).toMatchObject([
    { line: 'GET /updates/oldest?from=1', status: 404, isUnknown: true },
    { line: 'GET /mobile-bff/users/me', status: 401, isUnknown: false },
  ]);
});

test('a token works until it expires, a refresh token once', () => {
  const { agents, tokens } = sandbox.world;
  const [agent] = agents;
  if (!agent) throw new Error('No agent.');
  const old = tokens.issue(agent);
  tokens.expire();
  const { accessToken } = tokens.issue(agent);

  expect([old.accessToken, accessToken, old.refreshToken].map((t) => tokens.agentOf(t))).toEqual([
    undefined,
    agent,
    undefined,
  ]);
  expect([1, 2].map(() => tokens.redeem(old.refreshToken))).toEqual([agent, undefined]);
});

test('a web page may read what the services answer, and nothing of the record of requests', async () => {
  const Origin = 'https://elsewhere.example';
  const readers = async (path: string) =>
    (await axios.get(sandbox.url + path, { headers: { Origin } })).headers[
      'access-control-allow-origin'
    ];

  expect(await readers('/updates/newest')).toBe(Origin);
  expect(await readers('/control/requests')).toBeUndefined();
});

describe('GraphQL', () => {
  const app = new Hono<Env>().post(
    '/',
    graphql({
      leads: ({ count }) => [
        { id: 1, name: 'Hana', phone: { code: 65, number: 8 }, count, secret: 'unasked' },
      ],
      expired: () => {
        throw new OperationRefused(403, ['EXPIRY_CUSTOMER']);
      },
    }),
  );
  const ask = async (query: string, variables = {}) => {
    const response = await app.request('/', {
      method: 'POST',
      body: JSON.stringify({ query, variables }),
    });
    return response.ok ? response.json() : response.status;
  };

  test.each([
    [
      `query leads($all: Boolean!) { key: id ...Person missing count @include(if: $all) }
       fragment Person on Lead { name @skip(if: $all) phone { number } }`,
      { data: [{ key: 1, phone: { number: 8 }, missing: null, count: 3 }] },
    ],
    [
      'mutation expired { id }',
      {
        data: null,
        errors: [{ message: 'EXPIRY_CUSTOMER', statusCode: 403, errors: ['EXPIRY_CUSTOMER'] }],
      },
    ],
    ['query other { id }', 404],
  ])('%s', async (query, answer) => {
    expect(await ask(query, { all: true, count: 3 })).toEqual(answer);
  });
});
