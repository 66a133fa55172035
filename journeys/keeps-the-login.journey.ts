import { expect, journey } from './journey';
import { signIn } from './signIn';

journey.use({ profile: 'orl' });

journey('an expired login goes on, in the shared features too', async ({ page, sandbox }) => {
  const statuses = (line: RegExp) =>
    sandbox.requests.filter((request) => line.test(request.line)).map(({ status }) => status);
  const tabs = page.getByRole('tab');
  await signIn(page, sandbox);
  sandbox.world.tokens.expire();

  await page.goto('/');
  await expect(tabs).toHaveCount(4);
  // What the shell has been given serves the shared features, too.
  await expect.poll(() => statuses(/^GET \/listings-wrapper\//)).toEqual([200]);

  // The next launch begins with the new tokens.
  sandbox.requests = [];
  await page.reload();
  await expect(tabs).toHaveCount(4);
  await expect.poll(() => statuses(/^GET \/listings-wrapper\//)).toEqual([200]);
  expect(statuses(/./)).not.toContain(401);
});
