import { expect, journey } from './journey';
import { signIn } from './signIn';

journey.use({ profile: 'orl' });

journey(
  'news lead an agent to their listings, and these to the leads',
  async ({ page, sandbox }) => {
    const webPage = page.frameLocator('iframe');
    await signIn(page, sandbox);
    await fetch(`${sandbox.url}/messaging/cards`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({
        title: 'A listing expires soon',
        url: 'deskora://app/listings',
        extras: { type: 'general' },
      }),
    });
    await page.goto('/');
    await page.getByRole('button', { name: 'Close', exact: true }).click(); // the tip at the listings

    const news = page.getByRole('tab', { name: /Notifications/ });
    await expect(news).toContainText('4');
    await news.click();
    await expect(news).not.toContainText('4');
    await page.getByRole('button', { name: 'A listing expires soon' }).click();
    await expect(webPage.getByText('Listing management')).toBeVisible();
    await webPage.getByRole('button', { name: 'Leads' }).first().click();
    await expect(page.getByRole('tab', { name: /Leads/, selected: true })).toBeVisible();
  },
);
