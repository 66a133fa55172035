import { injects } from '@core/injection';
import { MMKVRecord, mmkvId } from '@core/storage';
import type { MMKV } from 'react-native-mmkv';

/** The language that the agent chose, "en" or "th". */
export class CurrentLocaleRecord extends MMKVRecord<string> {
  constructor(mmkv: MMKV) {
    super(mmkv, 'CURRENT_LOCALE');
  }

  get() {
    return this.mmkv.getString(this.key) ?? 'en';
  }

  set(locale: string) {
    this.mmkv.set(this.key, locale);
  }
}
injects(CurrentLocaleRecord, [mmkvId], 'Singleton');
