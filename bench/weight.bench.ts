/*
 * Reports what the app loads and evaluates until the login or the home page shows. The page counts
 * modules as they run, while the weight by owner comes from the build; with RECORD set, the result
 * replaces the stored record.
 */
import { writeFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { journey } from '../journeys/journey';
import { signIn } from '../journeys/signIn';
import known from '../journeys/startWeight.json';
import { type Start, totalOf, weighStart } from '../journeys/weighStart';

type Define = (run: (...scope: unknown[]) => void, ...rest: unknown[]) => void;

/** Marks each module that the page evaluates, as a phone would have to. */
const markModules = (page: Page) =>
  page.addInitScript(() => {
    let define: Define;
    const defineMarked: Define = (run, ...rest) =>
      define(
        (...scope) => {
          // Set when a module runs, not when it is defined, so modules that are loaded but never
          // needed do not count.
          performance.mark('module');
          run(...scope);
        },
        ...rest,
      );
    // In place before any script of the page: the bundle's own define function lands in the
    // setter, and each later call gets the marking one.
    Object.defineProperty(window, '__d', {
      get: () => defineMarked,
      set(value) {
        define = value;
      },
    });
  });

/**
 * A copy of the stored record, so that running one start alone keeps the entry of the other.
 */
const record: Record<Start, object> = { ...known };

for (const [start, control] of [
  ['login', 'textbox'],
  ['home', 'tab'],
] as const) {
  journey(`weight of the start: ${start}`, async ({ page, sandbox }) => {
    if (start === 'home') await signIn(page, sandbox);
    await markModules(page);
    await page.goto('/', { waitUntil: 'commit' });
    await page.getByRole(control).first().waitFor();
    const evaluated = await page.evaluate(() => performance.getEntriesByName('module').length);

    const weight = weighStart(process.env.APP_BUILD ?? '', start);
    console.log(`${start}: ${totalOf(weight)} KB; ${evaluated} modules are evaluated`);
    // Prints the first 25 only; the record takes them all.
    for (const [owner, size] of weight.slice(0, 25)) console.log(`${size}`.padStart(6), owner);
    record[start] = Object.fromEntries(weight);
    const text = `${JSON.stringify(record, null, 2)}\n`;
    if (process.env.RECORD) writeFileSync('journeys/startWeight.json', text);
  });
}
