/*
 * Runs journeys in a browser and holds what they measure against fixed goals: the start without
 * answers, frames at rest, and the requests of a long list. The journeys that need a session go
 * through open, which signs in before the first page load. Figures go to hold, whose check is
 * soft, so a missed goal fails the journey but lets the later measurements run.
 */
import type { Page } from '@playwright/test';
import { expect, journey } from '../journeys/journey';
import { signIn } from '../journeys/signIn';
import { fillListings } from '../sandbox/data/fillListings';
import type { Sandbox } from '../sandbox/Sandbox';
import { hold } from './hold';

/**
 * Only a string is matched exactly. Otherwise "Active" would also find a button named "Inactive",
 * since a plain name matches any part and ignores case.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

async function open(page: Page, sandbox: Sandbox) {
  await signIn(page, sandbox);
  await page.goto('/');
  await page.getByRole('tab').first().waitFor();
}

async function openListings(page: Page, sandbox: Sandbox) {
  await open(page, sandbox);
  await tab(page, 'Listings');
  await button(page, 'Got it!').click();
}

for (const [profile, control] of [
  ['sg', 'Home'],
  ['orl', 'Dashboard'],
] as const) {
  journey.describe(profile, () => {
    journey.use({ profile });

    journey(
      `${profile} knows its agent while the services are silent`,
      async ({ page, sandbox }) => {
        await open(page, sandbox);
        // Ordered after open, so that signing in and the first load still get their answers and
        // only the reload goes without.
        sandbox.faults.order({ request: '', hold: true, times: 9999 });
        const begin = Date.now();
        await page.reload();
        // Waits for either outcome. A login form then fails at the next check instead of running
        // into the timeout, and first() keeps two matches from being an error.
        await page
          .getByRole('tab', { name: control })
          .or(page.getByRole('textbox'))
          .first()
          .waitFor();
        await expect(page.getByRole('textbox', { name: 'Password' })).toBeHidden();
        hold(
          `${profile}: seconds until the tabs show, without an answer`,
          (Date.now() - begin) / 1000,
          4,
        );
      },
    );
  });
}

journey('the first visit needs no answer', async ({ page, sandbox }) => {
  sandbox.faults.order({ request: '', hold: true, times: 9999 });
  await page.goto('/');
  await page.getByLabel('User name or email').fill('mei');
});

/** How often the page asks for a frame in a second in which nobody does anything. */
const framesAtRest = async (page: Page) => {
  await page.waitForTimeout(3000); // for what still arrives or moves
  return page.evaluate(async () => {
    const { requestAnimationFrame: ask } = window;
    let count = 0;
    // Passes on the id that the browser gives, so that cancelling a frame still works while they
    // are counted.
    window.requestAnimationFrame = (draw) => {
      count += 1;
      return ask(draw);
    };
    await new Promise((done) => setTimeout(done, 1000));
    // Put back, or the next measurement would wrap this counter in another.
    window.requestAnimationFrame = ask;
    // CSS animations run without asking for frames, so each running one adds 1: 60 requests and
    // one animation make 61.
    return (
      count + document.getAnimations().filter(({ playState }) => playState === 'running').length
    );
  });
};

journey('at rest nothing is drawn', async ({ page, sandbox }) => {
  await openListings(page, sandbox);
  for (const name of ['Listings', 'Leads', 'Tools', 'Home']) {
    await tab(page, name);
    hold(`frames a second at rest: ${name}`, await framesAtRest(page), 0);
  }
  await tab(page, 'Listings');
  await button(page, 'Active').click();
  await button(page, 'Draft').click();
  await button(page, 'Apply').click();
  await button(page, 'More options').first().click();
  await page.getByText('Edit', { exact: true }).click();
  await page.getByTestId('test-gallery-tile-photos').waitFor();
  hold('frames a second at rest: gallery of the wizard', await framesAtRest(page), 0);
});

journey('300 listings are scrolled', async ({ page, sandbox }) => {
  fillListings(sandbox.world, 320);
  await openListings(page, sandbox);
  await button(page, 'More options').first().waitFor();
  // Emptied only once the first rows are there, so that the requests of the start do not count.
  sandbox.requests = [];
  await page.evaluate(async () => {
    const lists = [...document.querySelectorAll('div')];
    // Takes the div with the most to scroll: 5000 high in a window of 800 (4200) wins over 900 in
    // 800 (100).
    const list = lists.reduce((a, b) =>
      b.scrollHeight - b.clientHeight > a.scrollHeight - a.clientHeight ? b : a,
    );
    // 300 rows of 210 pixels are 63,000. The 320 listings leave some to spare, as a list that
    // stopped growing earlier would keep this loop going.
    while (list.scrollHeight < 300 * 210) {
      list.scrollTop = list.scrollHeight;
      await new Promise((done) => setTimeout(done, 20));
    }
  });
  // Pictures come from the media service, in the sandbox too.
  const lines = sandbox.requests
    .filter(({ line }) => !line.startsWith('GET /media'))
    .map(({ line, body }) => `${line} ${body}`);
  hold('requests for 300 listings', lines.length, 30);
  // The body is part of each line, so the same address with another body is no repetition. 32
  // lines of which 30 differ give 2.
  hold('of them asked twice', lines.length - new Set(lines).size, 0);
});
