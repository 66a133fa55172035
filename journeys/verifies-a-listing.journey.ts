import { expect, journey } from './journey';
import { signIn } from './signIn';

const pdf = (name: string, buffer: Buffer) => ({ name, mimeType: 'application/pdf', buffer });

journey('an agent sends the documents that verify a listing', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Listings' }).click();
  const offers = page.getByRole('button', { name: 'Get this listing verified' });
  await offers.first().click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('button', { name: 'Submit' })).toBeDisabled();

  await page.getByRole('button', { name: 'Add PDF' }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Choose document' }).click();
  await (await chooser).setFiles([
    pdf('agreement.pdf', Buffer.from('%PDF-1.4 agreement')),
    pdf('scan.pdf', Buffer.alloc(10 * 1024 * 1024 + 1)),
  ]);
  await expect(page.getByText('This file is larger than 10MB.')).toBeVisible();
  await page.getByRole('button', { name: 'Delete scan.pdf' }).click();
  await expect(page.getByText('scan.pdf')).toHaveCount(0);

  await page.getByRole('button', { name: 'Submit' }).click();
  await page.getByRole('button', { name: 'Confirm and submit' }).click();
  await expect(page.getByText('We have your documents')).toBeVisible();
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByRole('button', { name: 'Verification in review' }).first()).toBeVisible();
});
