import { Config } from '@core/env';
import { createAppContext } from './createAppContext';

test('an agent logs in where the other services of the environment are', async () => {
  const tokens = { accessToken: 'a', refreshToken: 'b', idToken: 'c' };
  const ask = jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json(tokens));
  const origins = { ...Config.ORIGINS, identity: 'https://identity.development.example' };

  const { authenticator } = createAppContext({ origins, name: 'DEV' });

  const login = await authenticator?.emailLogin('a@b.example', 'secret');
  expect(login).toEqual({ auth_at: 'a', auth_rt: 'b', auth_idt: 'c' });
  expect(ask).toHaveBeenCalledWith(
    'https://identity.development.example/emailLogin',
    expect.objectContaining({ body: expect.stringContaining('"environment":"DEV"') }),
  );
});
