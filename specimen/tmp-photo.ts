import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { chromium } from 'playwright-core';
import { buildWeb } from '../scripts/buildWeb';
import { findBrowser } from '../scripts/findBrowser';

/**
 * Bundles a family, or all without a name, and photographs it at phone size, after pressing the text
 * `press` if one is given. Fails when the page reports an error.
 */
async function photograph(family = '', theme = 'base', press = '') {
  const bundle = mkdtempSync(join(tmpdir(), 'specimen-'));
  const browser = await chromium.launch({ executablePath: findBrowser() });
  const errors: string[] = [];

  try {
    buildWeb(bundle, {
      EXPO_OFFLINE: '1',
      EXPO_OVERRIDE_METRO_CONFIG: resolve('specimen/metro.config.js'),
      SPECIMEN: family,
    });

    const page = await browser.newPage({
      viewport: { width: 390, height: 844 },
      deviceScaleFactor: 2,
      hasTouch: true,
    });
    page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
    page.on('pageerror', (error) => errors.push(error.message));

    // The bundle is answered from its folder, without a server.
    await page.route('http://specimen/**', (route) => {
      const { pathname } = new URL(route.request().url());
      return route.fulfill({ path: join(bundle, pathname === '/' ? 'index.html' : pathname) });
    });
    // What a control asks its services for stays open, as on a slow network.
    await page.route(
      ({ protocol, hostname }) => protocol === 'http:' && hostname !== 'specimen',
      () => {},
    );
    await page.goto(`http://specimen/?family=${family}&theme=${theme}`);
    const content = await page
      .getByTestId('specimen-page')
      .boundingBox({ timeout: 60000 })
      .catch((e) => {
        console.log(
          errors
            .slice(0, 3)
            .map((t) => t.slice(0, 1500))
            .join('\n---\n'),
        );
        throw e;
      });
    await page.setViewportSize({
      width: 390,
      height: Math.max(844, Math.ceil(content?.height ?? 0)),
    });
    if (press) await page.getByText(press, { exact: true }).first().click();
    await page.waitForTimeout(500);

    mkdirSync('build/specimen', { recursive: true });
    const picture = `build/specimen/${family || 'all'}-${theme}.png`;
    await page.screenshot({ path: picture });
    console.log(picture);
  } finally {
    await browser.close();
    rmSync(bundle, { recursive: true });
  }
  if (errors.length) throw new Error(errors.join('\n'));
}

void photograph(...process.argv.slice(2));
