import { expect, journey } from './journey';
import { signIn } from './signIn';

journey('credits that were paid for come once their service is back', async ({ page, sandbox }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await signIn(page, sandbox);
  await page.goto('/');
  await button('Close').last().click(); // the tip at the notifications
  await button('Top up').click();
  const orders = 'POST .*adCreditOrders';
  sandbox.faults.order({ request: orders, status: 503 });
  await button('Buy').click();
  await button('Buy').last().click(); // in the app store
  await expect(button('Check again')).toBeVisible();
  await expect(button('Buy')).toHaveCount(0); // nobody pays twice

  await button('Check again').click();
  await expect(page.getByText('Your ad credits are on your account.')).toBeVisible();
  await expect(page.getByText('220', { exact: true }).filter({ visible: true })).toBeVisible();
  const sent = sandbox.requests.filter(({ line }) => new RegExp(orders).test(line));
  expect(sent).toHaveLength(2);
});
