import { type EventStreamRequest, openEventStream } from '@platform/event-stream';
import { observable, runInAction } from 'mobx';
import type { AiSummaryRequest } from './AiSummaryStreamService';
import { type Outcome, SummaryWriter } from './SummaryWriter';

jest.mock('@platform/event-stream', () => ({ openEventStream: jest.fn() }));

const open = jest.mocked(openEventStream);
const request: AiSummaryRequest = { types: ['UNIT_OVERVIEW'], context: {} };
const stream = () => open.mock.lastCall?.[1] as EventStreamRequest;
const say = (message: object) => stream().on.message?.(JSON.stringify(message));
const write = (type: string, text: string) => say({ type, insightType: 'UNIT_OVERVIEW', text });

let outcomes: Outcome[];
let writer: SummaryWriter;
const begin = (requestOf: () => AiSummaryRequest | undefined = () => request) => {
  writer = new SummaryWriter({ data: null }, requestOf, (outcome) => outcomes.push(outcome));
};

beforeEach(() => {
  jest.useFakeTimers();
  open.mockReset().mockReturnValue({ close: jest.fn() });
  outcomes = [];
});
afterEach(() => {
  writer.stop();
  jest.useRealTimers();
});

test('asks once the facts are there, and shows what is written point by point', () => {
  const facts = observable.box(false);
  begin(() => (facts.get() ? request : undefined));
  jest.advanceTimersByTime(20_000);
  expect(open).not.toHaveBeenCalled();
  expect(outcomes.at(-1)?.error).toBeTruthy();
  runInAction(() => facts.set(true));
  jest.advanceTimersByTime(1_000);

  write('insight_chunk', '- **Bright');
  expect(outcomes.at(-1)).toEqual({ insights: {} });
  write('insight_complete', '- **Bright** and quiet\n\n2. Near the sea');
  say({ type: 'stream_complete' });
  expect(outcomes.at(-1)).toEqual({
    insights: { UNIT_OVERVIEW: ['Bright and quiet', 'Near the sea'] },
  });
});

test('a stream that breaks off is asked for anew, and at last given up', () => {
  begin();
  jest.advanceTimersByTime(1_000);
  const failures = [
    () => stream().onError?.({ message: 'dropped' }),
    () => say({ type: 'error' }),
    () => jest.advanceTimersByTime(60_000), // nothing comes
  ];
  for (const [index, fail] of failures.entries()) {
    expect(open).toHaveBeenCalledTimes(index + 1);
    expect(outcomes.at(-1)).toEqual({ insights: {} });
    write('insight_chunk', 'Half a');
    fail();
    jest.advanceTimersByTime(10_000);
  }
  expect(open).toHaveBeenCalledTimes(3);
  expect(outcomes.at(-1)).toEqual({ insights: {}, error: 'The summary took too long.' });
});

test('a refusal is final, and whoever leaves hears nothing more', () => {
  begin();
  jest.advanceTimersByTime(1_000);
  stream().onError?.({ status: 400, message: 'No context' });
  jest.advanceTimersByTime(60_000);
  expect(open).toHaveBeenCalledTimes(1);
  expect(outcomes.at(-1)?.error).toBe('No context');

  writer.stop();
  outcomes = [];
  begin();
  writer.stop();
  jest.advanceTimersByTime(100_000);
  expect(outcomes).toEqual([]);
});
