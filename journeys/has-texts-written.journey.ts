import { features } from '../sandbox/services/features';
import { expect, journey } from './journey';
import { signIn } from './signIn';

const generate = 'POST /marketplace-bff/bff/agent/ai-orchestration/headline-description/generate';

journey('AI writes as the agent wishes, once for each attempt', async ({ page, sandbox }) => {
  const body = { ...features, 'lcv3-auto-fill-with-ai-v2': true };
  sandbox.faults.order({ request: 'GET /features/', status: 200, body, times: 20 });
  const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
  await signIn(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Listings' }).click();
  await press('Got it!');
  await press('More options');
  await page.getByText('Edit', { exact: true }).click();
  await press('Next');
  await press('Next');

  await press('Try it now');
  await page.getByText('Funny', { exact: true }).click();
  sandbox.faults.order({ request: generate, hold: true });
  await page.getByRole('button', { name: 'Write the texts' }).dblclick();
  await expect(page.getByRole('status')).toBeVisible();
  sandbox.faults.release();
  await expect(page.getByRole('status')).toBeHidden();
  expect(sandbox.requests.filter(({ line }) => line.startsWith(generate))).toHaveLength(1);

  await press('Use these');
  await expect(page.getByLabel('Headline', { exact: true })).toHaveValue(/^Bright and spacious/);
});
