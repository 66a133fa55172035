import { expect, journey } from './journey';
import { signIn } from './signIn';

journey.use({ profile: 'orl' });

journey('two requests with an expired token need one refresh', async ({ page, sandbox }) => {
  const sent = (line: RegExp) => sandbox.requests.filter((request) => line.test(request.line));
  const refreshes = () => sent(/refresh-token/).map(({ status }) => status);
  const shared = /^GET \/(listings-wrapper|agent-verification)\//;
  await signIn(page, sandbox);
  // The browser's cache would send the second of two equal requests after the first.
  await page.route('**', (route) => route.continue());
  sandbox.world.tokens.expire();
  sandbox.faults.order({ request: shared.source, hold: true, times: 2 });

  await page.goto('/');
  await expect.poll(() => sent(shared)).toHaveLength(2);
  sandbox.faults.release();

  const statuses = () => sent(shared).map(({ status }) => status);
  await expect.poll(statuses).toEqual([401, 401, 200, 200]);
  expect(refreshes()).toEqual([200]);

  // The next launch goes on with the new tokens.
  await page.reload();
  await expect.poll(() => statuses().slice(4)).toContain(200);
  expect(refreshes()).toEqual([200]);
});
