import { readFileSync } from 'node:fs';
import type { Locator, Page } from '@playwright/test';
import type axe from 'axe-core';

/** Each keeps somebody from using a page. */
const rules = [
  'aria-dialog-name',
  'aria-hidden-focus',
  'button-name',
  'color-contrast',
  'empty-heading',
  'label',
  'label-content-name-mismatch',
  'link-name',
  'nested-interactive',
];

const checker = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');

/** What agents who hear the screen, or see it badly, would not get from the page as it stands. */
export async function findBarriers(page: Page) {
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(checker);
  const found = await page.evaluate(async (values) => {
    const { run } = (window as unknown as { axe: typeof axe }).axe;
    const { violations } = await run({
      runOnly: { type: 'rule', values },
      rules: Object.fromEntries(values.map((rule) => [rule, { enabled: true }])),
    });
    return violations.flatMap(({ id, nodes }) =>
      nodes.map(({ html, failureSummary }) => ({ id, html, failureSummary })),
    );
  }, rules);
  return found.filter(({ id, html }) => !(id === 'label-content-name-mismatch' && isTab(html)));
}

/** The library draws the name of a tab twice, in two colours, one over the other. */
const isTab = (html: string) => html.includes('role="tab"');

/** Looks at each page that a journey passes, before it goes on with a press. */
export function checkEachPress(page: Page, check: () => Promise<void>) {
  // Locators have no event of their own for it.
  const locators = Object.getPrototypeOf(page.locator('body')) as Pick<Locator, 'click'>;
  const { click } = locators;
  locators.click = async function (this: Locator, options) {
    await this.waitFor({ state: 'visible', timeout: options?.timeout });
    await check();
    await click.call(this, options);
  };
  return () => {
    locators.click = click;
  };
}
