import { type EventStreamRequest, openEventStream } from '@platform/event-stream';
import type { Auth } from '@vd/domain/session/Auth';
import { AiSummaryStreamService, type StreamEvent } from './AiSummaryStreamService';

jest.mock('@platform/event-stream', () => ({ openEventStream: jest.fn() }));

const open = jest.mocked(openEventStream);
const close = jest.fn();
const auth = { data: { accessToken: 'token' } } as Pick<Auth, 'data'>;
const request = { types: ['UNIT_OVERVIEW'] as const, context: { location: 'Bedok' } };

function start(store: Pick<Auth, 'data'> = auth) {
  const told = { onEvent: jest.fn(), onComplete: jest.fn(), onError: jest.fn() };
  const service = new AiSummaryStreamService(store);
  service.startStream(request, told);
  const [address = '', stream] = open.mock.lastCall ?? [];
  const { headers, body, on, onError } = stream as EventStreamRequest;
  const say = (message: object | string) =>
    on.message?.(typeof message === 'string' ? message : JSON.stringify(message));
  return { ...told, service, address, headers, body, say, breakOff: onError };
}

beforeEach(() => {
  jest.clearAllMocks();
  open.mockReturnValue({ close });
});

test('asks in the name of the agent, and without one when there is none', () => {
  const { address, headers, body } = start();
  expect(address).toMatch(/\/v2\/ai-summary\/generate\?region=\w{2}$/);
  expect(headers).toMatchObject({ Accept: 'text/event-stream', Authorization: 'Bearer token' });
  expect(body).toBe('{"types":["UNIT_OVERVIEW"],"context":{"location":"Bedok"}}');
  expect(start({ data: null }).headers).not.toHaveProperty('Authorization');
});

test.each<[string, object | string, Pick<StreamEvent, 'type' | 'data'> | undefined]>([
  ['a start', { type: 'stream_start', data: { id: 1 } }, { type: 'stream_start', data: { id: 1 } }],
  [
    'a start without data',
    { type: 'stream_start', id: 1 },
    { type: 'stream_start', data: { type: 'stream_start', id: 1 } },
  ],
  [
    'a piece',
    { type: 'insight_chunk', insightType: 'A', text: 'c', accumulated: 'abc' },
    { type: 'insight_chunk', data: { insightType: 'A', chunk: 'abc', accumulated: 'abc' } },
  ],
  [
    'a piece alone',
    { type: 'insight_chunk', insightType: 'A', text: 'c' },
    { type: 'insight_chunk', data: { insightType: 'A', chunk: 'c' } },
  ],
  [
    'what is no message',
    '<html>',
    { type: 'error', data: { content: 'Failed to parse streaming data' } },
  ],
  ['an unknown message', { type: 'toString' }, undefined],
])('%s is told, and the stream goes on', (_, message, event) => {
  const { say, onEvent } = start();
  say(message);
  expect(onEvent.mock.calls.flat()).toEqual(
    event ? [{ ...event, timestamp: expect.any(Number) }] : [],
  );
  expect(close).not.toHaveBeenCalled();
});

test('the end is told once, and nothing after it', () => {
  const { say, onEvent, onComplete } = start();
  say({ type: 'stream_complete' });
  say({ type: 'stream_start' });
  expect(onEvent).toHaveBeenCalledTimes(1);
  expect(onComplete).toHaveBeenCalledTimes(1);
  expect(close).toHaveBeenCalledTimes(1);
});

const refused = { error: 'Authentication failed - falling back to HTTP API', retryable: false };
test.each([
  [{ status: 401, message: '' }, refused],
  [{ status: 400, message: 'missing_jwt_token' }, refused],
  [
    { status: 400, message: 'No context' },
    { error: 'No context', retryable: false },
  ],
  [
    { status: 400, message: '' },
    { error: undefined, retryable: false },
  ],
  [
    { status: 500, message: '' },
    { error: 'Connection error occurred', retryable: true },
  ],
  [{ message: 'dropped' }, { error: 'Connection error occurred', retryable: true }],
])('%o ends the stream', (failure, told) => {
  const { breakOff, onError } = start();
  breakOff?.(failure);
  expect(onError.mock.calls).toEqual([[told]]);
  expect(close).toHaveBeenCalled();
});
