import { loginModule } from './loginModule';

test.each([
  ['the service names a reason', { ok: false, json: async () => ({ code: 'ERR_X' }) }, 'ERR_X'],
  ['it answers with no JSON', { ok: false, json: async () => JSON.parse('<html>') }, 'ERR_UNKNOWN'],
  ['nobody answers', undefined, 'ERR_NETWORK'],
])('a refusal carries its code in the message when %s', async (_, answer, code) => {
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => (answer as Response) ?? Promise.reject(new Error('offline')));

  await expect(loginModule.resetPassword('a@b.example')).rejects.toThrow(JSON.stringify({ code }));
});

test('a request that nobody ever answers ends', async () => {
  const patience = new AbortController();
  jest.spyOn(AbortSignal, 'timeout').mockReturnValue(patience.signal);
  jest.spyOn(globalThis, 'fetch').mockImplementation(
    (_, request) =>
      new Promise((_, reject) => {
        request?.signal?.addEventListener('abort', () => reject(new Error('aborted')));
      }),
  );

  const login = loginModule.emailLogin('a@b.example', 'secret');
  patience.abort();

  await expect(login).rejects.toThrow('ERR_NETWORK');
});
