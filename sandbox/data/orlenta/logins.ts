import type { Context } from 'hono';
import { createMiddleware } from 'hono/factory';
import type { Agent } from '../../agents';
import { refuse } from '../../checks';
import { type Env, shared, type World } from '../../World';

const cookieNames = { auth_at: 'accessToken', auth_idt: 'accessToken', auth_rt: 'refreshToken' };

/** Renewed logins by the refresh token that they replace: requests side by side send the same one. */
const renewalsOf = shared(() => new Map<string, { agent: Agent; setCookie: string }>());

/**
 * Lets only requests with the cookies of a login pass; `c.var.agent` is then whose it is. An expired
 * login is renewed by cookies in the reply. A page can neither send nor read those, so it has them
 * under other names.
 */
export const signedInByCookies = (world: World) =>
  createMiddleware<Env>(async (c, next) => {
    const sent = readCookies(c);
    const agent = world.tokens.agentOf(sent.auth_at ?? '');
    const renewal = agent ? undefined : renew(world, sent.auth_rt ?? '');
    const known = agent ?? renewal?.agent;
    if (!known) throw refuse(401, 'The login is missing or has expired.');
    c.set('agent', known);
    await next();
    if (!renewal) return;
    c.header('set-cookie', renewal.setCookie);
    c.header('x-set-cookie', renewal.setCookie);
  });

function readCookies(c: Context): Partial<Record<string, string>> {
  const text = c.req.header('cookie') ?? c.req.header('x-cookie') ?? '';
  return Object.fromEntries(text.split(/; ?/).map((pair) => pair.split(/=(.*)/s)));
}

function renew(world: World, refreshToken: string) {
  const renewals = renewalsOf(world);
  const agent = world.tokens.redeem(refreshToken);
  if (agent) {
    const tokens = world.tokens.issue(agent);
    const expires = new Date(tokens.refreshTokenExpiresAt).toUTCString();
    const setCookie = Object.entries(cookieNames)
      .map(([name, token]) => `${name}=${tokens[token as keyof typeof tokens]}; Expires=${expires}`)
      .join(', ');
    renewals.set(refreshToken, { agent, setCookie });
  }
  return renewals.get(refreshToken);
}
