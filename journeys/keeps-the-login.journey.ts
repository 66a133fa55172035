import { expect, journey } from './journey';
import { signIn } from './signIn';

journey('two requests with an expired token need one refresh', async ({ page, sandbox }) => {
  const profile = 'GET /listings-wrapper/v1/users/profile';
  const statuses = (line: string) =>
    sandbox.requests.filter((request) => request.line.startsWith(line)).map(({ status }) => status);
  await signIn(page, sandbox);
  // The browser's cache would send the second of two equal requests after the first.
  await page.route('**', (route) => route.continue());
  sandbox.world.tokens.expire();
  sandbox.faults.order({ request: profile, hold: true, times: 2 });

  await page.goto('/');
  await expect.poll(() => statuses(profile)).toHaveLength(2);
  sandbox.faults.release();

  await expect(page.getByText('Agent 1001')).toBeVisible();
  expect(statuses('POST /login/v1/jwt/refresh-token')).toEqual([200]);
  expect(statuses(profile)).toEqual([401, 401, 200, 200]);

  // The next launch goes on with the new tokens.
  await page.reload();
  await expect(page.getByText('Agent 1001')).toBeVisible();
  expect(statuses('POST /login/v1/jwt/refresh-token')).toEqual([200]);
});
