import type { Agent } from './agents';

const accessLifetime = 60 * 60_000;
const refreshLifetime = 30 * 24 * 60 * 60_000;

/**
 * The tokens of the signed-in agents. A token says whose it is and when it was issued, so that a
 * login outlives a restart of the sandbox. A refresh token works once.
 */
export class Tokens {
  private latest = 0;
  private validFrom = 0;
  private readonly redeemed = new Set<string>();

  constructor(private readonly agents: Agent[]) {}

  issue({ user }: Agent) {
    const now = this.tick();
    return {
      accessToken: `access.${user.agentId}.${now}`,
      refreshToken: `refresh.${user.agentId}.${now}`,
      accessTokenExpiresAt: new Date(now + accessLifetime).toISOString(),
      refreshTokenExpiresAt: new Date(now + refreshLifetime).toISOString(),
    };
  }

  /** The agent of a valid access token. */
  agentOf(accessToken: string) {
    return this.read(accessToken, 'access', Math.max(this.validFrom, Date.now() - accessLifetime));
  }

  /** The agent of a valid refresh token, which is used up by this. */
  redeem(refreshToken: string) {
    if (this.redeemed.has(refreshToken)) return undefined;
    this.redeemed.add(refreshToken);
    return this.read(refreshToken, 'refresh', Date.now() - refreshLifetime);
  }

  /** From now on every access token issued so far is refused. */
  expire() {
    this.validFrom = this.tick() + 1;
  }

  private read(token: string, kind: string, issuedFrom: number) {
    const [tokenKind, agentId, issued] = token.split('.');
    if (tokenKind !== kind || !(Number(issued) >= issuedFrom)) return undefined;
    return this.agents.find(({ user }) => user.agentId === Number(agentId));
  }

  /** The time, but never the same twice. */
  private tick() {
    this.latest = Math.max(Date.now(), this.latest + 1);
    return this.latest;
  }
}
