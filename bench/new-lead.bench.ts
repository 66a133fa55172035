/*
 * Measures a long list of leads with a slowed processor: the frames dropped while scrolling, then
 * how soon a new lead shows. The scrolling leaves the list somewhere below, so the journey returns
 * to the top before it times any arrival.
 */
import type { Page } from '@playwright/test';
import { expect, journey } from '../journeys/journey';
import { signIn } from '../journeys/signIn';
import { fillLeads, receiveLead } from '../sandbox/data/leads';
import type { World } from '../sandbox/World';
import { median, rounds } from './compare';
import { load, scroll } from './scrolling';

const amount = 2000;
const rowHeight = 130;

/** From the moment in which the lead leaves the server to the frame in which it shows. */
async function arrival(page: Page, world: World, consumerName: string) {
  // Starts to watch before the lead is sent; the pause of 200 ms below gives the page time to
  // begin.
  const shownAt = page.evaluate(async (name) => {
    // Compares the whole text, and puts the name between double quotes, so it must not contain
    // one.
    const find = () =>
      document.evaluate(`//*[text()="${name}"]`, document, null, XPathResult.BOOLEAN_TYPE);
    do await new Promise(requestAnimationFrame);
    while (!find().booleanValue);
    // The wall clock, since the other reading is taken outside the page, where performance.now()
    // has another origin.
    return Date.now();
  }, consumerName);
  await page.waitForTimeout(200);
  const sentAt = Date.now();
  receiveLead(world, { consumerName });
  return (await shownAt) - sentAt;
}

journey(`a new lead, with ${amount} leads`, async ({ page, sandbox }) => {
  fillLeads(sandbox.world, amount);
  await signIn(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Leads' }).click();
  await page.getByRole('heading', { name: 'Today' }).waitFor();
  await page
    .getByRole('button', { name: /^Contact / })
    .first()
    .waitFor();
  const devtools = await page.context().newCDPSession(page);
  await load(page, amount * rowHeight);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });

  const share = await scroll(page, devtools);
  console.log(
    `scrolling, processor slowed 4 times: ${share.toFixed(2)} % of frames dropped (goal: 1)`,
  );
  expect.soft(share).toBeLessThan(1);

  receiveLead(sandbox.world);
  await page.getByRole('button', { name: 'New lead' }).click(); // leads to the top
  await page.getByRole('heading', { name: 'Today' }).waitFor();

  const times: number[] = [];
  for (let round = 0; round < rounds; round++) {
    // Each round needs a name of its own, or the lead of an earlier round would be found at once.
    times.push(await arrival(page, sandbox.world, `Enquirer ${round}`));
  }
  console.log(
    `a new lead, processor slowed 4 times: shown after ${median(times)} ms (goal: 250), at most ${Math.max(...times)} ms`,
  );
  expect.soft(median(times)).toBeLessThanOrEqual(250);
});
