/*
 * Keeps both tokens as one JSON text under a single key, so they are always replaced together.
 */
import type { Tokens } from '@core/http';
import { injects } from '@core/injection';
import type { MMKV } from 'react-native-mmkv';
import { MMKVRecord } from './MMKVRecord';
import { mmkvId } from './mmkvId';

/** The login tokens of the signed-in agent. */
export class AuthTokenRecord extends MMKVRecord<Tokens | undefined> {
  constructor(mmkv: MMKV) {
    super(mmkv, 'AUTH_TOKEN');
  }

  get(): Tokens | undefined {
    const text = this.mmkv.getString(this.key);
    // A missing or empty text gives undefined; malformed JSON throws here.
    return text ? JSON.parse(text) : undefined;
  }

  set({ accessToken, refreshToken }: Tokens) {
    // Names the two fields, so nothing else on the given object is stored.
    this.mmkv.set(this.key, JSON.stringify({ accessToken, refreshToken }));
  }
}
injects(AuthTokenRecord, [mmkvId], 'Singleton');
