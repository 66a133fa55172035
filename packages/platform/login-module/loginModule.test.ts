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
