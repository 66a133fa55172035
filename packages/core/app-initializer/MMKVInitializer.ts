import { BuildProfile, type BuildProfileId, buildProfileId } from '@core/env';
import type { Tokens } from '@core/http';
import { sessionItem } from '@core/identity';
import { injects } from '@core/injection';
import { AuthTokenRecord, mmkvId } from '@core/storage';
import { deviceStorage } from '@platform/storage';
import type { MMKV } from 'react-native-mmkv';
import { AppInitializer } from './AppInitializer';
import { readItem } from './readItem';

const earlierItem = 'data';

/** Hands the login that a shell has stored to the shared features. */
export class MMKVInitializer extends AppInitializer {
  constructor(
    private readonly mmkv: MMKV,
    private readonly buildProfile: BuildProfileId,
  ) {
    super();
  }

  async execute() {
    const record = new AuthTokenRecord(this.mmkv);
    const isOrlenta = this.buildProfile === BuildProfile.Orlenta;
    // No refresh reaches the login that the second brand has stored: it would bring old tokens back.
    if (isOrlenta && record.exist()) return;
    const tokens = await (isOrlenta ? this.getORLAuthToken() : this.getVDAuthToken());
    if (tokens) record.set(tokens);
  }

  onError() {}

  /** Earlier releases stored the session as "data". The shell, which starts after this, does not know that. */
  private async getVDAuthToken() {
    for (const key of [sessionItem, earlierItem]) {
      const { data } = await readItem<{ data: Partial<Tokens> | null }>(key);
      const tokens = complete(data?.accessToken, data?.refreshToken);
      const hasLoggedOut = data === null;
      if (tokens && key === earlierItem) {
        await deviceStorage.setItem(sessionItem, JSON.stringify({ data }));
        await deviceStorage.removeItem(earlierItem);
      }
      if (tokens || hasLoggedOut) return tokens;
    }
  }

  /** The shared features are called with the identity token of the second brand. */
  private async getORLAuthToken() {
    const login = await readItem<{ auth_idt: string; auth_rt: string }>('AuthToken');
    return complete(login.auth_idt, login.auth_rt);
  }
}
injects(MMKVInitializer, [mmkvId, buildProfileId]);

const complete = (accessToken?: string, refreshToken?: string): Tokens | undefined =>
  accessToken && refreshToken ? { accessToken, refreshToken } : undefined;
