import type { Page } from '@playwright/test';
import { leadTopic, receiveLead } from '../sandbox/data/leads';
import type { Sandbox } from '../sandbox/Sandbox';
import { expect, journey } from './journey';
import { logIn } from './logIn';
import { signIn } from './signIn';

const streams = ({ world }: Sandbox) =>
  world.agents.map(({ user }) => world.events.listenerCount(leadTopic(user.agentId)));
const news = (page: Page) => page.getByText('New lead', { exact: true });

journey('an agent hears of enquiries, also after a lost network', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await page.goto('/');
  await expect.poll(() => streams(sandbox)).toEqual([1, 0, 0]);

  receiveLead(sandbox.world);
  await expect(news(page)).toBeVisible();
  await expect(news(page)).toBeHidden();

  await page.context().setOffline(true);
  await expect.poll(() => streams(sandbox)).toEqual([0, 0, 0]);
  await page.context().setOffline(false);
  await expect.poll(() => streams(sandbox)).toEqual([1, 0, 0]);
  receiveLead(sandbox.world);
  await expect(news(page)).toBeVisible();
});

journey('the next agent hears only of their own', async ({ page, sandbox }) => {
  await signIn(page, sandbox);
  await page.goto('/');
  await expect.poll(() => streams(sandbox)).toEqual([1, 0, 0]);

  await page.getByRole('tab', { name: 'Tools' }).click();
  await page.getByRole('button', { name: 'Mei Lin Tan' }).click();
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Log out' }).click();
  await logIn(page, 'arjun@deskora.example');
  await page.getByRole('button', { name: 'Send by SMS' }).click();
  await page.getByLabel('6-digit code').fill('123456');
  await expect.poll(() => streams(sandbox)).toEqual([0, 1, 0]);

  receiveLead(sandbox.world, { agentId: sandbox.world.agents[1]?.user.agentId });
  await expect(news(page)).toBeVisible();
});
