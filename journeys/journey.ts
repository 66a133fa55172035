import { expect, test } from '@playwright/test';
import type { Dialect } from '../sandbox/dialects';
import { Sandbox } from '../sandbox/Sandbox';
import { serveApp } from '../scripts/serveApp';
import type { Settings } from '../settings/Settings';
import { checkEachPress, findBarriers } from './findBarriers';

export interface Fixtures {
  /** The build that runs: `journey.use({ profile: 'th' })`. */
  profile: Settings['BUILD_PROFILE'];
  /** How the services say what is left open to them. */
  dialect: Dialect;
  /** Off, where it would be measured, too. */
  isForAll: boolean;
  sandbox: Sandbox;
}

/**
 * A journey has a sandbox and an app of its own. It fails, too, on an error in the page, on a call that
 * the sandbox does not know, and on a page that not everybody can use.
 */
export const journey = test.extend<Fixtures>({
  profile: ['sg', { option: true }],

  dialect: ['usual', { option: true }],
  isForAll: [true, { option: true }],

  sandbox: async ({ profile, dialect }, use) => {
    const sandbox = await Sandbox.start({ profile, dialect });
    await use(sandbox);
    await sandbox.stop();
    const unknown = sandbox.requests.filter(({ isUnknown }) => isUnknown);
    expect(unknown.map(({ line }) => line)).toEqual([]);
  },

  baseURL: async ({ sandbox }, use) => {
    // As agents have it: a build of the team would begin with a page for testers.
    const settings = { ...sandbox.world.settings, FLAVOR: '' };
    const app = await serveApp(process.env.APP_BUILD ?? '', settings);
    await use(app.url);
    await app.close();
  },

  page: async ({ page, isForAll }, use, info) => {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
    // Once what moves has come to rest.
    const check = () =>
      expect(async () => expect(await findBarriers(page)).toEqual([])).toPass({ timeout: 15_000 });
    const end = isForAll && checkEachPress(page, check);
    await use(page);
    if (end) end();
    expect(errors).toEqual([]);
    if (isForAll && info.status === 'passed') await check();
  },
});

export { expect };
