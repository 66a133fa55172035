import { expect, journey } from './journey';
import { signIn } from './signIn';

journey.use({ profile: 'orl' });

journey(
  'an agent sees what is left of the credits, and where they went',
  async ({ page, sandbox }) => {
    const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
    await signIn(page, sandbox);
    sandbox.faults.order({ request: 'dashboardQuery$', status: 503 });
    await page.goto('/');
    await button('Close').click(); // the tip at the listings
    await button('Try again').click();
    await expect(page.getByText('Aisyah Rahman')).toBeVisible();

    await button('View subscription').click();
    await expect(page.getByText('Credit balances')).toBeVisible();
    await button('Buy credits').click();
    await button('Buy 100 Totavo Credits').click();
    sandbox.faults.order({ request: 'creditStorePurchase$', status: 503 });
    await button('Buy').click();
    await page.getByText('You have paid.').waitFor();
    await button('Try again').click();
    await expect(page.getByText('Your new credits have been added to your account.')).toBeVisible();
    await expect(page.getByText('228', { exact: true }).first()).toBeVisible(); // 100 more

    await button('View credit history').click();
    await expect(page.getByText('Renewal').first()).toBeVisible();
    await button('Filters').click();
    await page.goBack(); // to the list as it was
    await expect(button('Show credits')).toBeHidden();
    await expect(page.getByText('Renewal').first()).toBeVisible();
    const asked = sandbox.requests.filter(({ line }) => line.endsWith(' creditUsage'));
    expect(asked).toHaveLength(1);
    await button('Filters').click();
    await button(/^Until/).click();
    await expect(button('Next month')).toBeDisabled(); // a day to come is none to look back on
    await page.locator('button[aria-selected=true]').click();
    await page.getByRole('checkbox', { name: 'Upgrade' }).click();
    sandbox.faults.order({ request: 'creditUsage$', status: 503 });
    await button('Show credits').click();
    await button('Try again').click();
    await expect(page.getByText('Upgrade', { exact: true }).first()).toBeVisible();
    await expect(page.getByText('Renewal')).toHaveCount(0);

    await button('Back').click();
    await expect(page.getByText('Credit balances')).toBeVisible();
    await button('Back').click();
    await button('View all').click();
    await button(/^Meet us at the property fair/)
      .first()
      .click();
    await expect(page.frameLocator('iframe').getByText('Number 897')).toBeVisible();
  },
);
