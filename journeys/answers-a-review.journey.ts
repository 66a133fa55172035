import { expect, journey } from './journey';
import { signIn } from './signIn';

journey('a review is read and answered, at the second try', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  const reply = 'Thank you, Jia Hui!';

  await page.goto('/');
  await button('Account').click();
  await button('4.6 out of 5 stars').click();
  await button('Skip').click();
  await button(/Jia Hui.*Answered every question/).click();
  await expect(page.getByText('Responsiveness')).toBeVisible();

  sandbox.faults.order({ request: 'review/reply', status: 500 });
  await button('Reply').click();
  await page.getByRole('textbox', { name: 'Your reply' }).fill(reply);
  await button('Submit').click();
  await expect(page.getByText('Your reply was not sent')).toBeVisible();
  await button('Try again').click();
  await expect(page.getByText('Reply sent')).toBeVisible();

  await button('Back to the review').click();
  await expect(page.getByText(reply).last()).toBeVisible();
  await expect(button('Reply')).toBeHidden();
});
