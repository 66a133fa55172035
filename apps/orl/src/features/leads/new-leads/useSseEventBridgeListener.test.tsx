import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { GraphqlProvider } from '@orl/domain/graphql/GraphqlProvider';
import { newClient, signIn } from '@orl/testing/sandbox';
import type { EventStreamRequest } from '@platform/event-stream';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { LeadManagementProvider, useLeadManagement } from '../state/LeadManagementProvider';
import { useSseEventBridgeListener } from './useSseEventBridgeListener';

interface Stream extends EventStreamRequest {
  address: string;
  isOpen: boolean;
}
const mockStreams: Stream[] = [];
jest.mock('@platform/event-stream', () => ({
  openEventStream(address: string, request: EventStreamRequest) {
    const stream = { ...request, address, isOpen: true };
    mockStreams.push(stream);
    return {
      close() {
        stream.isOpen = false;
      },
    };
  },
}));

let changeAppState: (state: AppStateStatus) => void;

beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener;
    return { remove() {} };
  });
  mockStreams.length = 0;
  await signIn();
  await StringifyAsyncStorage.setItem(StringifyAsyncStorage.KEY.user, { id: '1001' });
});
afterEach(() => jest.useRealTimers());

/** Lets something happen, and then time pass. */
const after = (happen: () => void, seconds = 0) =>
  act(async () => {
    happen();
    await new Promise(setImmediate);
    jest.advanceTimersByTime(seconds * 1000);
    await new Promise(setImmediate);
  });

async function listen(isEnabled = true) {
  const client = newClient();
  const wrapper = ({ children }: PropsWithChildren) => (
    <GraphqlProvider value={client}>
      <LeadManagementProvider>{children}</LeadManagementProvider>
    </GraphqlProvider>
  );
  const hook = renderHook(
    ({ enabled }: { enabled: boolean }) => {
      useSseEventBridgeListener(enabled);
      return useLeadManagement().newLeadEventDetails;
    },
    { wrapper, initialProps: { enabled: isEnabled } },
  );
  await after(() => changeAppState('active'));
  return hook;
}

const open = () => mockStreams.filter(({ isOpen }) => isOpen).length;
const newest = () => mockStreams.at(-1) as Stream;
const fail = () => newest().onError?.({ message: 'Network request failed' });

test('news replace each other, and end with the stream', async () => {
  const { result, rerender, unmount } = await listen(false);
  expect(mockStreams).toHaveLength(0);
  rerender({ enabled: true });
  await after(() => {});
  expect(newest().address).toMatch(/\/sse\/event-bridge\?agentId=1001&jwt=[^&]+$/);

  const { NEW_LEAD } = newest().on;
  const seen: unknown[] = [];
  for (const data of ['[{"listingId":1},{"listingId":2}]', 'no JSON', '{}', '[{"listingId":3}]']) {
    await after(() => NEW_LEAD?.(data));
    seen.push(result.current.map(({ listingId }) => listingId));
  }
  expect(seen).toEqual([[1, 2], [1, 2], [1, 2], [3]]);

  await after(() => changeAppState('background'));
  expect([open(), result.current]).toEqual([0, []]);
  await after(() => changeAppState('active'));
  expect(open()).toBe(1);
  unmount();
  expect(open()).toBe(0);
});

test('a silent stream is replaced, but only once it has had a heartbeat', async () => {
  await listen();
  await after(() => newest().onOpen?.(), 60);
  expect(mockStreams).toHaveLength(1);

  await after(() => newest().on.heartbeat?.(''), 17);
  await after(() => newest().on.heartbeat?.(''), 17.9);
  expect(open()).toBe(1);
  await after(() => {}, 0.2);
  expect(open()).toBe(0);
  await after(() => {}, 1);
  expect([mockStreams.length, open()]).toEqual([2, 1]);
});

test('a stream that nobody answers is replaced, as one begun in a lift', async () => {
  await listen();
  await after(() => {}, 18.1);
  await after(() => {}, 1);
  expect([mockStreams.length, open()]).toEqual([2, 1]);
});

test('a service that ends each stream at once is not asked again and again', async () => {
  await listen();
  const end = () => {
    newest().onOpen?.();
    newest().onError?.({ message: 'The stream has ended.', hasEnded: true });
  };
  await after(end, 17);
  expect(mockStreams).toHaveLength(1);
  await after(() => {}, 1);
  expect([mockStreams.length, open()]).toEqual([2, 1]);
});

test('each try waits longer, the last one is the sixth, and a return begins anew', async () => {
  await listen();
  for (const seconds of [1, 2, 4, 8, 16]) {
    const tries = mockStreams.length;
    await after(fail, seconds - 0.1);
    expect(mockStreams).toHaveLength(tries);
    await after(() => {}, 0.1);
    expect(mockStreams).toHaveLength(tries + 1);
  }
  await after(fail, 600);
  expect([mockStreams.length, open()]).toEqual([6, 0]);

  await after(() => changeAppState('background'));
  await after(() => changeAppState('active'));
  await after(fail, 1);
  expect([mockStreams.length, open()]).toEqual([8, 1]);
});
