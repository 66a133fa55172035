/*
 * Compares the processor time of rows built from the design system with that of bare ones. It
 * builds and serves a page of its own, whose buttons show one list each; show presses a button,
 * scrolls to the last row and hides the list again, while work reads the thread's time before and
 * after.
 */
import { join, resolve } from 'node:path';
import type { CDPSession, Page } from '@playwright/test';
import { journey } from '../journeys/journey';
import { buildWeb } from '../scripts/buildWeb';
import { serveApp } from '../scripts/serveApp';
import { compare } from './compare';

/** How long the page's processor works at something, whatever else the machine does meanwhile. */
async function work(devtools: CDPSession, doSomething: () => Promise<void>) {
  // A missing metric gives NaN, which carries over into the difference instead of looking like no
  // work.
  const read = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN;
  };
  await devtools.send('HeapProfiler.collectGarbage'); // of the last round
  const start = await read();
  await doSomething();
  // The metric is in seconds: from 1.2 to 1.5 makes 300 ms.
  return ((await read()) - start) * 1000;
}

/** Shows a list, goes down until its last row is drawn, and hides it again. */
async function show(page: Page, devtools: CDPSession, name: string) {
  const button = page.getByText(name);
  const time = await work(devtools, () =>
    button.evaluate(async (text: HTMLElement) => {
      text.click();
      // Only the last row contains "Listing 1000". Until it is drawn, each frame scrolls another
      // 1000 pixels.
      for (;;) {
        await new Promise(requestAnimationFrame);
        const list = document.querySelector('[data-testid=rows]');
        if (list?.textContent?.includes('Listing 1000')) return;
        list?.scrollBy(0, 1000);
      }
    }),
  );
  // Outside the measurement, so hiding costs nothing. The next press of this button has to show
  // the list again.
  await button.evaluate((text: HTMLElement) => text.click());
  return time;
}

journey('1,000 rows of the design system', async ({ page, sandbox }) => {
  const build = join(process.env.APP_BUILD ?? '', 'rows');
  buildWeb(build, {
    EXPO_OVERRIDE_METRO_CONFIG: resolve('bench/metro.config.js'),
    ENTRY: './bench/rows.tsx',
  });
  const rows = await serveApp(build, sandbox.world.settings);
  await page.goto(rows.url);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });

  for (const how of ['whole', 'scrolled']) {
    await compare(`1,000 rows, ${how}`, {
      unit: 'ms',
      app: () => show(page, devtools, `Tessel ${how}`),
      blank: () => show(page, devtools, `Bare ${how}`),
      goal: 1.5,
    });
  }
  await rows.close();
});
