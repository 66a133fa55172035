import { crashLog } from '@platform/crash-log';
import { LogLevel } from '@vd/base/constants/logLevels';
import { NO_INTERNET_ERROR } from '@vd/base/constants/requests';
import { Logger } from './Logger';
import { handleErrorStack, logFailure } from './logFailure';

jest.mock('@platform/crash-log', () => ({
  crashLog: { write: jest.fn(), recordError: jest.fn() },
}));
jest.mock('@platform/crash-reports', () => ({
  crashReports: { capture: jest.fn(), setTags: jest.fn(), setUser: jest.fn() },
}));

const write = jest.mocked(crashLog.write);
const recorded = () =>
  jest.mocked(crashLog.recordError).mock.calls.map(([{ message }]) => {
    const [, level, record] = /^(\w+): (.*)$/.exec(message) ?? [];
    return { level, ...JSON.parse(record ?? '') };
  });

beforeEach(() => jest.clearAllMocks());

test('a failure reaches the crash log without the secrets of its request', () => {
  const error = Object.assign(new Error('Request failed'), {
    code: 'ERR_BAD_REQUEST',
    config: { headers: { Authorization: 'Bearer abc' }, data: 'password=abc' },
    response: { status: 500, data: 'abc' },
  });

  logFailure('fetching leads', error);

  expect(write.mock.calls).toEqual([['Error while fetching leads'], ['Error: Request failed']]);
  expect(recorded()).toMatchObject([
    {
      level: 'error',
      log: 'Error while fetching leads',
      originalError: { message: 'Request failed', code: 'ERR_BAD_REQUEST', status: 500 },
    },
  ]);
  expect(JSON.stringify(recorded())).not.toContain('abc');
});

test.each([
  ['    at Leads.fetch (http://a.example/index.js:1:23)', 'Leads.fetch'],
  ['    at async fetch (http://a.example/index.js:1:23)', 'fetch'],
  ['    at http://a.example/index.js:1:23', ''],
  ['fetch@http://a.example/index.js:1:23', 'fetch'],
])('the line %j of a stack names "%s" and its place', (frame, action) => {
  expect(handleErrorStack(frame)).toMatchObject({
    action,
    message: 'http://a.example/index.js:1:23',
  });
});

test('a level that is not forwarded, and being offline, leave no trace', () => {
  Logger.logDebug('Albums fetch', 'done');
  logFailure('fetching leads', NO_INTERNET_ERROR);

  expect(write).not.toHaveBeenCalled();
  expect(recorded()).toEqual([]);
});

test('a member without a JSON form does not lose the others', () => {
  const loop: Record<string, unknown> = { accessToken: 'abc' };
  loop.self = loop;

  Logger.log(LogLevel.Error, 'save', 'failed', loop, { accessToken: 'abc', id: 7 });

  expect(write).not.toHaveBeenCalled();
  expect(recorded()).toEqual([
    {
      level: 'error',
      Action: 'save',
      message: 'failed',
      'Request Info': '[object Object]',
      'Response Info': { id: 7 },
    },
  ]);
});
