import { creditsOf } from '../sandbox/data/credits';
import { expect, journey } from './journey';
import { signIn } from './signIn';

journey(
  'a place is booked, shows a listing first, and is kept for longer',
  async ({ page, sandbox }) => {
    const button = (name: string | RegExp) => page.getByRole('button', { name });
    const tab = (name: string) => page.getByRole('tab', { name, exact: true });
    const confirm = () => page.getByRole('alertdialog').getByRole('button', { name: 'Confirm' });
    creditsOf(sandbox.world).crest = 80;
    await signIn(page, sandbox);
    await page.goto('/');
    await tab('Apexa').click();
    await button('Not now').click();

    await tab('Condo').click();
    await page.getByPlaceholder('Search in Condo').fill('park');
    await page.getByText(/way Crest/).click();
    await button('Book now: Parkway Crest').click();
    await button('Book now').last().click();
    // Out of order: the app finds out that nothing is booked.
    sandbox.faults.order({ request: 'action=book', status: 503 });
    await confirm().click();
    await expect(page.getByText(/An unexpected error occurred/)).toBeVisible();
    await button('Book now').last().click();
    await confirm().click();
    await expect(page.getByText('Booking details')).toBeVisible();
    await button('Got it').click();
    await expect(page.getByText('Your slot is booked')).toBeVisible();

    await button('Manage: Bedok').click();
    await tab('Listing Priority').click();
    await page.getByRole('radio').first().click();
    await expect(page.getByRole('radio').first()).toBeChecked();
    await tab('Extension').click();
    await button('Extend').click();
    await confirm().click();
    await expect(page.getByText('Your slot is extended')).toBeVisible();
    await expect(button(/^Extension, /)).toHaveCount(2);
    const paid = sandbox.requests.filter(({ line }) => /action=(book|extend)/.test(line));
    expect(paid).toHaveLength(3);
  },
);
