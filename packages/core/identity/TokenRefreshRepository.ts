import { ConnectionFailure, type Tokens } from '@core/http';
import { injects } from '@core/injection';
import { untilAnswered } from '@core/lifecycle';
import { AuthTokenRecord } from '@core/storage';
import { deviceStorage } from '@platform/storage';
import { sessionItem } from './sessionItem';
import { V1JwtResource } from './V1JwtResource';

export class TokenRefreshRepository {
  constructor(
    private readonly jwt: V1JwtResource,
    private readonly record: AuthTokenRecord,
  ) {}

  /** New tokens; nothing when there are none to be had, or when they come after a logout. */
  async refresh(refreshToken: string): Promise<Tokens | undefined> {
    const isCurrent = () => this.record.get()?.refreshToken === refreshToken;
    const request = { grant_type: 'refresh_token', refresh_token: refreshToken } as const;
    try {
      const tokens = await untilAnswered(
        () => this.jwt.refreshToken(request),
        (failure) => failure instanceof ConnectionFailure && isCurrent(),
      );
      if (!isCurrent()) return undefined;
      await backportSetAuthToken(tokens);
      return tokens;
    } catch {
      return undefined;
    }
  }
}
injects(TokenRefreshRepository, [V1JwtResource, AuthTokenRecord]);

/** Writes refreshed tokens into the main shell's stored session, if there is one. */
async function backportSetAuthToken({ refreshToken, accessToken }: Tokens) {
  const item = await deviceStorage.getItem(sessionItem);
  const data = item && JSON.parse(item).data;
  if (!data) return;
  const session = { data: { ...data, refreshToken, accessToken } };
  await deviceStorage.setItem(sessionItem, JSON.stringify(session));
}
