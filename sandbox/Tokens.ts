import type { Agent } from './agents';

const accessLifetime = 60 * 60_000;
const refreshLifetime = 30 * 24 * 60 * 60_000;

interface Claims {
  kind: 'access' | 'refresh';
  agentId: number;
  /** When it was issued. */
  issued: number;
}

/**
 * The tokens of the signed-in agents, JSON Web Tokens without a signature. A token says whose it is
 * and when it was issued, so that a login outlives a restart of the sandbox. A refresh token works
 * once.
 */
export class Tokens {
  private latest = 0;
  private validFrom = 0;
  private readonly redeemed = new Set<string>();

  constructor(private readonly agents: Agent[]) {}

  issue({ user }: Agent) {
    const now = this.tick();
    const claims = { agentId: user.agentId, issued: now };
    return {
      accessToken: write({ kind: 'access', ...claims }),
      refreshToken: write({ kind: 'refresh', ...claims }),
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

  private read(token: string, kind: Claims['kind'], issuedFrom: number) {
    const claims = read(token);
    if (claims?.kind !== kind || !(claims.issued >= issuedFrom)) return undefined;
    return this.agents.find(({ user }) => user.agentId === claims.agentId);
  }

  /** The time, but never the same twice. */
  private tick() {
    this.latest = Math.max(Date.now(), this.latest + 1);
    return this.latest;
  }
}

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
const write = (claims: Claims) => `${encode({ alg: 'none' })}.${encode(claims)}.`;

function read(token: string): Claims | undefined {
  try {
    return JSON.parse(Buffer.from(token.split('.')[1] ?? '', 'base64url').toString());
  } catch {
    return undefined;
  }
}
