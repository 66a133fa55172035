import { leadTopic, receiveLead } from '../sandbox/data/leads';
import { expect, journey } from './journey';
import { signIn } from './signIn';

journey.use({ profile: 'orl' });

journey('an agent answers new leads, also those of a lost network', async ({ page, sandbox }) => {
  const opened: string[] = [];
  await page.exposeFunction('noteAddress', (address: string) => opened.push(address));
  const streams = () => sandbox.world.events.listenerCount(leadTopic(1001));
  const leadsTab = page.getByRole('tab', { name: /Leads/ });
  const lead = (name: string) => page.getByRole('button', { name });
  const news = page.getByRole('button', { name: 'New leads' });

  await signIn(page, sandbox);
  await page.goto('/');
  await page.getByRole('button', { name: 'Close', exact: true }).click(); // the tip at the listings
  await expect.poll(streams).toBe(1);
  await expect(leadsTab).toHaveText(/\d/);
  const unread = Number((await leadsTab.textContent())?.replace(/\D/g, ''));

  // Wherever the agent is, the tab counts.
  receiveLead(sandbox.world, { consumerName: 'Hana Suwan', consumerMobile: '+60 12 345 6789' });
  await expect(leadsTab).toContainText(`${unread + 1}`);
  await leadsTab.click();
  await page.evaluate('window.open = (address) => void noteAddress(address)');
  await lead('Hana Suwan').click();
  await page.getByRole('button', { name: 'Call' }).click();
  expect(opened).toEqual(['tel:+60123456789']);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(leadsTab).toContainText(`${unread}`);

  await page.context().setOffline(true);
  await expect.poll(streams).toBe(0);
  receiveLead(sandbox.world, { consumerName: 'Omar Aziz' });
  await page.context().setOffline(false);
  await news.click();
  await expect(lead('Omar Aziz')).toHaveCount(1);
  await expect(lead('Hana Suwan')).toHaveCount(1);
  await expect(news).toBeHidden();

  await expect.poll(streams).toBe(1);
  receiveLead(sandbox.world, { consumerName: 'Li Na Goh' });
  await news.click();
  await expect(lead('Li Na Goh')).toHaveCount(1);

  // What could not be loaded comes by itself.
  await page.context().setOffline(true);
  await page.getByRole('button', { name: 'Non-agents' }).click();
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await page.context().setOffline(false);
  await expect(page.getByText('Today')).toBeVisible();
});

journey('an agent looks for the leads of one enquirer', async ({ page, sandbox }) => {
  receiveLead(sandbox.world, { consumerName: 'Hana Suwan', consumerEmail: 'hana@mail.example' });
  await signIn(page, sandbox);
  await page.goto('/#deskora://app/pro/v2/leads');
  const tip = page.getByRole('button', { name: 'Close', exact: true }); // at the listings
  await tip.click();
  await expect(tip).toBeHidden();
  await page.getByText('Search by listing or enquirer').click();
  const search = page.getByPlaceholder('Search by listing or enquirer');
  await expect(page.getByRole('tab', { name: 'Enquirer' })).toBeVisible();
  await expect(search).toBeFocused(); // the agent types at once

  sandbox.faults.order({ request: 'leadSearch$', status: 503 });
  await search.fill('hana');
  await page.getByRole('button', { name: 'Try again' }).click();
  // Where the name is found shows by itself.
  await page.getByRole('button', { name: 'hana@mail.example' }).click();

  await expect(search).toBeHidden();
  await expect(page.getByRole('button', { name: /Unread.*Hana Suwan/ })).toHaveCount(1);
  await expect(page.getByText('Yesterday')).toBeHidden();
});
