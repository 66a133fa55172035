/*
 * Measures how long a date picker with 24 months takes from the press to its first days. The
 * picker is built and served alone as a specimen, opened and cancelled in each round, and the
 * median is held against the goal, so that one slow round does not decide.
 */
import { resolve } from 'node:path';
import type { Page } from '@playwright/test';
import { expect, journey } from '../journeys/journey';
import { buildWeb } from '../scripts/buildWeb';
import { serveApp } from '../scripts/serveApp';
import { median, rounds } from './compare';

const build = 'build/range-calendar';

/** From the press until the days are drawn. The time in which the sheet slides up is by design. */
const open = (page: Page) =>
  page.getByRole('button', { name: '24 months' }).evaluate(async (button: HTMLElement) => {
    const start = performance.now();
    button.click();
    const isShown = () => document.querySelector('[data-testid=test-date-range-calendar-day]');
    // Looks once in each frame, so the result is exact to about a frame.
    do await new Promise(requestAnimationFrame);
    while (!isShown());
    return performance.now() - start;
  });

journey('range calendar of 24 months', async ({ page, sandbox }) => {
  buildWeb(build, {
    EXPO_OVERRIDE_METRO_CONFIG: resolve('specimen/metro.config.js'),
    SPECIMEN: 'DateRangePicker',
  });
  const specimen = await serveApp(build, sandbox.world.settings);
  await page.goto(`${specimen.url}?family=DateRangePicker`);

  const times: number[] = [];
  for (let round = 0; round < rounds; round++) {
    times.push(await open(page));
    await page.getByRole('button', { name: 'Cancel' }).click();
    // Days of a sheet that is still closing would end the next measurement too early.
    await expect(page.getByRole('button', { name: 'Cancel' })).toHaveCount(0);
  }
  const time = median(times);
  console.log(`range calendar of 24 months: opens in ${Math.round(time)} ms (goal: 100)`);
  expect.soft(time).toBeLessThanOrEqual(100);
  await specimen.close();
});
