import type { CDPSession, Page } from '@playwright/test';
import { expect, journey } from '../journeys/journey';
import { signIn } from '../journeys/signIn';
import { fillListings } from '../sandbox/data/fillListings';
import { median, rounds } from './compare';

const amount = 5000;

interface Trace {
  traceEvents: {
    args?: { frame_reporter?: { state: string; scroll_state: string; frame_type?: string } };
  }[];
}

/** Goes to the end of the list, where the next page is loaded, until so many rows are there. */
const load = (page: Page, rows: number) =>
  page.evaluate(async (wanted) => {
    const lists = [...document.querySelectorAll('div')];
    const list = lists.reduce((a, b) =>
      b.scrollHeight - b.clientHeight > a.scrollHeight - a.clientHeight ? b : a,
    );
    while (list.scrollHeight < wanted * 210) {
      list.scrollTop = list.scrollHeight;
      await new Promise((done) => setTimeout(done, 20));
    }
  }, rows);

/** What is held once everything that can go has gone. */
async function memory(devtools: CDPSession) {
  await devtools.send('HeapProfiler.collectGarbage');
  const { metrics } = await devtools.send('Performance.getMetrics');
  const metric = (wanted: string) => metrics.find(({ name }) => name === wanted)?.value ?? 0;
  return { heap: metric('JSHeapUsedSize') / 1024, nodes: metric('Nodes') };
}

/**
 * Counts the frames of a scroll, as the browser reports them, and those that did not move with the
 * finger or lacked a row.
 */
async function scroll(page: Page, devtools: CDPSession, distance: number) {
  const browser = page.context().browser();
  await browser?.startTracing(page, {
    categories: ['disabled-by-default-devtools.timeline.frame'],
  });
  const blank = page.evaluate(async () => {
    const end = performance.now() + 3000;
    let count = 0;
    while (performance.now() < end) {
      await new Promise(requestAnimationFrame);
      const lowest = document.elementFromPoint(innerWidth / 2, innerHeight - 100);
      if (!lowest?.closest('[style*=" top: "]')) count += 1;
    }
    return count;
  });
  await devtools.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 500,
    yDistance: distance,
    speed: Math.round(Math.abs(distance) / 2.8),
    gestureSourceType: 'mouse',
  });
  const lacking = await blank;
  const trace: Trace = JSON.parse(String(await browser?.stopTracing()));
  const states = trace.traceEvents.flatMap(({ args }) => {
    const { state, scroll_state, frame_type } = args?.frame_reporter ?? {};
    const isScroll = scroll_state && scroll_state !== 'SCROLL_NONE' && frame_type !== 'FORKED';
    return isScroll && state !== 'STATE_NO_UPDATE_DESIRED' ? `${scroll_state} ${state}` : [];
  });
  // Where the page itself scrolls, what is shown without its part stands still.
  const still = /DROPPED|MAIN_THREAD STATE_PRESENTED_PARTIAL/;
  return {
    frames: states.length,
    dropped: states.filter((state) => still.test(state)).length + lacking,
  };
}

/** From the reply to the frame in which the listings of another status show. */
async function choose(page: Page, from: string, to: string) {
  await page.getByRole('button', { name: from, exact: true }).click();
  await page.getByRole('button', { name: to, exact: true }).click();
  const time = page.evaluate(async () => {
    const isShown = () => !!document.querySelector('[aria-label="More options"]');
    performance.clearResourceTimings();
    do await new Promise(requestAnimationFrame);
    while (isShown());
    do await new Promise(requestAnimationFrame);
    while (!isShown());
    const reply = performance
      .getEntriesByType('resource')
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .findLast(({ name }) => name.includes('/listingManagement?'));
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

  await load(page, 500);
  const first = await memory(devtools);
  await load(page, amount);
  const all = await memory(devtools);
  const perListing = (all.heap - first.heap) / (amount - 500);
  console.log(
    `memory: ${Math.round(first.heap / 1024)} MB with 500 listings, ${Math.round(all.heap / 1024)} MB ` +
      `with ${amount}: ${perListing.toFixed(1)} KB each (goal: 3); ${first.nodes}, then ${all.nodes} nodes`,
  );
  expect.soft(perListing).toBeLessThanOrEqual(3);
  expect.soft(all.nodes).toBeLessThanOrEqual(first.nodes * 1.2);

  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  let [frames, dropped] = [0, 0];
  for (let round = 0; round < rounds; round++) {
    const result = await scroll(page, devtools, round % 2 ? -5000 : 5000);
    frames += result.frames;
    dropped += result.dropped;
  }
  const share = (100 * dropped) / frames;
  console.log(
    `scrolling, processor slowed 4 times: ${share.toFixed(2)} % of ${frames} frames dropped (goal: 1)`,
  );
  expect.soft(share).toBeLessThan(1);

  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  sandbox.faults.order({ request: '/listingManagement', delay: 200, times: 2 * rounds });
  const times: number[] = [];
  for (let round = 0; round < rounds; round++) {
    times.push(await choose(page, 'Active listings', 'Past'));
    times.push(await choose(page, 'Past listings', 'Active'));
  }
  const time = median(times);
  console.log(`a filter: shown ${Math.round(time)} ms after the reply (goal: 100)`);
  expect.soft(time).toBeLessThanOrEqual(100);
});
