import { type CDPSession, expect, type Page } from '@playwright/test';

/** Prints a figure beside its goal, and fails where it is above. */
export function hold(what: string, figure: number, goal: number) {
  console.log(`${what}: ${Math.round(figure * 10) / 10} (goal: ${goal})`);
  expect.soft(figure, what).toBeLessThanOrEqual(goal);
}

/** Measures the processor time of the page's thread, whatever else the machine does meanwhile. */
export async function devtoolsOf(page: Page) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
  return devtools;
}

export async function read(devtools: CDPSession, wanted: string) {
  const { metrics } = await devtools.send('Performance.getMetrics');
  const metric = metrics.find(({ name }) => name === wanted);
  if (!metric) throw new Error(`The browser does not measure ${wanted}.`); // 0 would pass every goal
  return metric.value;
}
