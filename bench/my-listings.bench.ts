/*
 * Measures My Listings with thousands of listings: memory for each listing, frames dropped while
 * scrolling, and the time from a reply to the filtered list. The steps share one page and build on
 * each other: the list is loaded in two stages, then scrolled with a slowed processor, and
 * filtered at full speed again.
 */
import type { CDPSession, Page } from '@playwright/test';
import { expect, journey } from '../journeys/journey';
import { signIn } from '../journeys/signIn';
import { fillListings } from '../sandbox/data/fillListings';
import { median, rounds } from './compare';
import { read } from './hold';
import { load, scroll } from './scrolling';

const amount = 5000;
/**
 * In pixels; turns a number of listings into a height to load: 500 make 105,000.
 */
const rowHeight = 210;

/** What is held once everything that can go has gone. */
async function memory(devtools: CDPSession) {
  await devtools.send('HeapProfiler.collectGarbage');
  return {
    heap: (await read(devtools, 'JSHeapUsedSize')) / 1024,
    nodes: await read(devtools, 'Nodes'),
  };
}

/** From the reply to the frame in which the listings of another status show. */
async function choose(page: Page, from: string, to: string) {
  await page.getByRole('button', { name: from, exact: true }).click();
  await page.getByRole('button', { name: to, exact: true }).click();
  // Not awaited yet: the page has to be watching before Apply is pressed, and the watching ends
  // only after that press.
  const time = page.evaluate(async () => {
    const isShown = () => !!document.querySelector('[aria-label="More options"]');
    // Leaves only the replies to this choice for the search below.
    performance.clearResourceTimings();
    // First the old rows have to go, then new ones to come. With the second loop alone, the old
    // rows would count as the answer.
    do await new Promise(requestAnimationFrame);
    while (isShown());
    do await new Promise(requestAnimationFrame);
    while (!isShown());
    const reply = performance
      .getEntriesByType('resource')
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .filter(({ name }) => name.includes('/listingManagement?'))
      .at(-1);
    // Both times are on the page's clock: 5340 less 5280 is 60 ms. Without a reply the result is
    // NaN.
    return performance.now() - (reply?.responseEnd ?? Number.NaN);
  });
  await page.getByRole('button', { name: 'Apply' }).click();
  return time;
}

journey(`My Listings with ${amount} listings`, async ({ page, sandbox }) => {
  fillListings(sandbox.world, amount);
  await signIn(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Listings' }).click();
  await page.getByRole('button', { name: 'Got it!' }).click();
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable');

  await load(page, 500 * rowHeight);
  const first = await memory(devtools);
  await load(page, amount * rowHeight);
  const all = await memory(devtools);
  // The first 500 serve as the baseline, so the app itself does not count: 9000 KB more for 4500
  // listings are 2 KB each.
  const perListing = (all.heap - first.heap) / (amount - 500);
  console.log(
    `memory: ${Math.round(first.heap / 1024)} MB with 500 listings, ${Math.round(all.heap / 1024)} MB ` +
      `with ${amount}: ${perListing.toFixed(1)} KB each (goal: 3); ${first.nodes}, then ${all.nodes} nodes`,
  );
  expect.soft(perListing).toBeLessThanOrEqual(3);
  // Ten times the listings may add only a fifth to the nodes, so rows out of view cannot all stay
  // in the page.
  expect.soft(all.nodes).toBeLessThanOrEqual(first.nodes * 1.2);

  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const share = await scroll(page, devtools);
  console.log(
    `scrolling, processor slowed 4 times: ${share.toFixed(2)} % of frames dropped (goal: 1)`,
  );
  expect.soft(share).toBeLessThan(1);

  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  // Two choices in each round, hence twice the rounds.
  sandbox.faults.order({ request: '/listingManagement', delay: 200, times: 2 * rounds });
  const times: number[] = [];
  for (let round = 0; round < rounds; round++) {
    times.push(await choose(page, 'Active', 'Past'));
    times.push(await choose(page, 'Past', 'Active'));
  }
  const time = median(times);
  console.log(`a filter: shown ${Math.round(time)} ms after the reply (goal: 100)`);
  expect.soft(time).toBeLessThanOrEqual(100);
});
