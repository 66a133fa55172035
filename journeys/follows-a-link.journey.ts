import { listingsOf } from '../sandbox/data/listings';
import { expect, journey } from './journey';
import { logIn } from './logIn';
import { signIn } from './signIn';

journey('a link that came before the login opens after it', async ({ page, sandbox }) => {
  const article = `${sandbox.world.settings.ORIGINS['help-web']}/leads`;
  const link = `deskora://app/Web/${encodeURIComponent(article)}?link=`;
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
  await page.evaluate((hash) => {
    location.hash = hash;
  }, encodeURIComponent(link));

  await logIn(page, 'mei@deskora.example');

  const text = page.frameLocator('iframe').getByText('All about leads');
  await expect(text).toBeVisible();

  // Once only.
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await expect(text).toBeHidden();
});

journey('the link that starts the app opens over the home screen', async ({ page, sandbox }) => {
  await signIn(page, sandbox);

  await page.goto(`/#${encodeURIComponent('deskora://app/Insights?link=')}`);

  await expect(page.frameLocator('iframe').getByText('Mei Lin, you have')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

journey(
  'a link that was followed does not come back with a later one',
  async ({ page, sandbox }) => {
    const [domain] = sandbox.world.settings.PORTAL_DOMAINS.split(',');
    const follow = (name: string) =>
      page.evaluate(
        (hash) => {
          location.hash = hash;
        },
        encodeURIComponent(`https://${domain}/${name}`),
      );
    const { id } = listingsOf(sandbox.world).find(({ status }) => status === 'ACT') ?? {};
    const insights = page.getByText('Explore insights');
    const leads = page.getByRole('tab', { name: 'Leads', selected: true });
    await signIn(page, sandbox);
    await page.goto('/');
    await expect(page.getByText('My package')).toBeVisible();

    await follow('account');
    await expect(page.getByText('Job title')).toBeVisible();
    await follow(`listing-performance?listingIds=${id}`);
    await expect(insights).toBeVisible();
    await follow('lead-management');
    await expect(leads).toBeVisible();
    await page.waitForTimeout(1000); // for the browser to go back as far as the app has

    await expect(leads).toBeVisible();
    await expect(insights).toBeHidden();
  },
);
