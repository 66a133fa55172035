import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/Sandbox';
import { expect, journey } from './journey';
import { signIn } from './signIn';

journey.use({ profile: 'my' });

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const notice = (page: Page) => page.getByRole('alert');
const posts = ({ requests }: Sandbox) => requests.filter(({ line }) => line.includes('/publish'));

/** Opens the first draft at the choice of portals. */
journey.beforeEach(async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Listings' }).click();
  await button(page, 'Got it!').click();
  await button(page, 'Active').click();
  await button(page, 'Draft').click();
  await button(page, 'Apply').click();
  await expect(page.getByText('6 listings')).toBeVisible();
  await button(page, 'More options').first().click();
  await page.getByText('Edit', { exact: true }).click();
  await button(page, 'Next').click();
  await expect(page.getByText('Where do you want to post?')).toBeVisible();
});

journey(
  'a draft is previewed and posted on the portal that the agent chose',
  async ({ page, sandbox }) => {
    await page.getByRole('checkbox', { name: 'Orlenta' }).click();
    await button(page, 'Next').click();
    await expect(page.frameLocator('iframe').getByText('on Vandelo')).toBeVisible();
    await page.getByRole('tab', { name: 'Orlenta' }).click();
    await expect(page.getByText('You do not post on Orlenta')).toBeVisible();

    await button(page, 'Post now').click();
    await expect(page.getByText('post on Vandelo for 5 ad credits?')).toBeVisible();
    sandbox.faults.order({ request: '/publish', delay: 500 });
    await button(page, 'Post now').last().dblclick();

    await expect(notice(page)).toContainText('Your listing is posted');
    await expect(page.getByText('26 listings')).toBeVisible(); // the active ones
    await expect(page.getByText('How was creating this listing?')).toBeVisible();
    expect(posts(sandbox).map(({ body }) => JSON.parse(body).publishes)).toEqual([
      [{ brand: 'vd' }],
    ]);
  },
);

journey(
  'what the services refuse or leave open is not called posted',
  async ({ page, sandbox }) => {
    await button(page, 'Next').click();
    const post = async () => {
      await page.getByTestId('test-preview-post-button').click();
      await page.getByTestId('test-confirm-posting-footer-primary-button').click();
    };
    const denial = { results: [{ isSuccess: false, denialReasons: ['QUOTE_EXPIRED'] }] };
    sandbox.faults.order({ request: '/publish', status: 200, body: denial });
    await post();
    await expect(notice(page)).toContainText('QUOTE_EXPIRED');

    sandbox.faults.order({ request: '/publish', status: 504 });
    await post();

    await expect(notice(page)).toContainText('We got no answer');
    await expect(page.getByTestId('test-preview-post-button')).toBeEnabled();
    expect(posts(sandbox)).toHaveLength(2);
  },
);

journey('a listing is posted once, also when the answer gets lost', async ({ page, sandbox }) => {
  await button(page, 'Next').click();
  sandbox.faults.order({ request: '/publish', isLost: true });
  await page.getByTestId('test-preview-post-button').click();
  await page.getByTestId('test-confirm-posting-footer-primary-button').click();

  await expect(notice(page)).toContainText('Your listing is posted');
  await expect(page.getByText('26 listings')).toBeVisible();
  expect(posts(sandbox)).toHaveLength(1);
});

journey(
  'an order that was under way when the app ended is told of, and not made again',
  async ({ page, sandbox }) => {
    const name = await page.getByRole('heading').filter({ visible: true }).first().innerText();
    await button(page, 'Next').click();
    await page.getByTestId('test-preview-post-button').click();
    sandbox.faults.order({ request: '/publish', hold: true });
    await page.getByTestId('test-confirm-posting-footer-primary-button').click();
    await sandbox.faults.whenHeld();

    await page.reload();
    await page.getByRole('tab', { name: 'Listings' }).click();
    await page.getByText(name).first().waitFor();
    await button(page, 'More options').first().click();
    await page.getByText('Edit', { exact: true }).click();

    await expect(notice(page)).toContainText('Your last order for this listing went through');
    expect(posts(sandbox)).toHaveLength(1);
  },
);
