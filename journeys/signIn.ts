import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/Sandbox';

/** The app finds the login that an earlier visit has left; to be called before the first one. */
export async function signIn(page: Page, { world }: Sandbox, agent = world.agents[0]) {
  if (!agent) throw new Error('The sandbox has no agent.');
  const tokens = world.tokens.issue(agent);
  const { accessToken, refreshToken } = tokens;
  const items = {
    auth: { data: { ...tokens, user: agent.user } },
    locale: { isNewInstall: false },
    // Hints that an agent who has been here before has closed.
    'listing-performance': { isPerformanceBtnTooltipDismissed: true },
    AuthToken: { auth_at: accessToken, auth_idt: accessToken, auth_rt: refreshToken },
  };
  await page.addInitScript((stored) => {
    if (window !== window.top) return; // a web page in the app has no storage
    for (const [key, item] of Object.entries(stored)) {
      localStorage[`device\\${key}`] ??= JSON.stringify(item);
    }
  }, items);
}
