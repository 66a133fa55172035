import { openEventStream } from './openEventStream';

const mockFetch = jest.fn();
jest.mock('expo/fetch', () => ({ fetch: (...request: unknown[]) => mockFetch(...request) }));

/** A service that answers with the given pieces of text, as the network cuts them. */
function answer(pieces: string[], { isKeptOpen = false } = {}) {
  const bytes = pieces.map((piece) => Buffer.from(piece, 'latin1'));
  const read = async () => {
    const value = bytes.shift();
    if (!value && isKeptOpen) await new Promise(() => {});
    return { value, done: !value };
  };
  mockFetch.mockResolvedValue({ ok: true, body: { getReader: () => ({ read }) } });
}

const settled = () => new Promise((resolve) => setTimeout(resolve, 0));

test('hands on named and unnamed events, however the network cuts them', async () => {
  // "é" as its two bytes, one in each piece
  answer(['event: NEW_L', 'EAD\ndata: {"name":"Ren\xc3', '\xa9"}\n\ndata: a\ndata: b\r\n\r\n'], {
    isKeptOpen: true,
  });
  const seen: string[] = [];
  const see = (data: string) => seen.push(data);

  openEventStream('https://leads.example/sse', {
    headers: { Authorization: 'Bearer x' },
    on: { NEW_LEAD: see, message: see },
    onOpen: () => seen.push('open'),
  });
  await settled();

  expect(seen).toEqual(['open', '{"name":"René"}', 'a\nb']);
  expect(mockFetch.mock.calls[0][1].headers).toMatchObject({ Authorization: 'Bearer x' });
});

test('says when the stream is refused, breaks or ends, once', async () => {
  const failures: unknown[] = [];
  const request = { on: {}, onError: (failure: unknown) => failures.push(failure) };

  mockFetch.mockResolvedValue({ ok: false, status: 401, text: async () => 'Unauthorized' });
  openEventStream('https://a.example', request);
  await settled();
  mockFetch.mockRejectedValue(new Error('Network request failed'));
  openEventStream('https://a.example', request);
  await settled();
  answer([]);
  openEventStream('https://a.example', request);
  await settled();

  expect(failures).toEqual([
    { status: 401, message: 'Unauthorized' },
    { message: 'Network request failed' },
    { message: 'The stream has ended.', hasEnded: true },
  ]);
});

test('a handler that throws does not end the stream; after closing nothing is called', async () => {
  answer(['data: 1\n\ndata: 2\n\ndata: 3\n\n']);
  const seen: string[] = [];

  const stream = openEventStream('https://a.example', {
    on: {
      message(data) {
        seen.push(data);
        if (data === '1') throw new Error('a fault of the handler');
        stream.close();
      },
    },
    onError: () => seen.push('error'),
  });
  await settled();

  expect(seen).toEqual(['1', '2']);
});
