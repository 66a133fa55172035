import { expect, journey } from './journey';
import { signIn } from './signIn';

journey('credits that were paid for come once their service is back', async ({ page, sandbox }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await signIn(page, sandbox);
  await page.goto('/');
  await button('Top up').click();
  const orders = 'POST .*adCreditOrders';
  const isOrder = ({ line }: { line: string }) => new RegExp(orders).test(line);
  sandbox.faults.order({ request: orders, status: 503, times: 2 });
  await button('Buy').click();
  await button('Buy').last().click(); // in the app store
  await expect(button('Check again')).toBeVisible();
  await expect(button('Buy')).toHaveCount(0); // nobody pays twice

  await button('Check again').click();
  await expect.poll(() => sandbox.requests.filter(isOrder)).toHaveLength(2);
  await expect(button('Check again')).toBeEnabled(); // once it is answered
  // The agent leaves the app, and comes back to it.
  await page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
  await expect(page.getByText('220', { exact: true }).filter({ visible: true })).toBeVisible();
  expect(sandbox.requests.filter(isOrder)).toHaveLength(3);
});

journey('credits that are late are told of wherever the agent is', async ({ page, sandbox }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await signIn(page, sandbox);
  await page.goto('/');
  await button('Top up').click();
  sandbox.faults.order({ request: 'POST .*adCreditOrders', status: 503, hold: true });
  await button('Buy').click();
  await button('Buy').last().click(); // in the app store
  await sandbox.faults.whenHeld();
  await button('Back').click();
  await expect(page.getByText('My package')).toBeVisible();

  sandbox.faults.release();
  await expect(page.getByText('We are processing your order of ad credits.')).toBeVisible();
});
