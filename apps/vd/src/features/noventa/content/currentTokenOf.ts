import type { Auth } from '@vd/domain/session/Auth';

/**
 * The agent's token for the product, which may refuse an old one in ways of its own. Any request of
 * the agent brings the next token.
 */
export async function currentTokenOf(auth: Auth) {
  const { accessTokenExpiresAt: end = 0 } = auth.data ?? {};
  if (auth.data && new Date(end) < new Date()) await auth.getUserData();
  return auth.data?.accessToken ?? '';
}
