import { deviceStorage } from '@platform/storage';

/** Items that are kept on the device, as JSON. */
export const Storage = {
  /** Nothing when there is no such item; a text that is no JSON, as it is. */
  async getItem(key: string): Promise<unknown> {
    const text = await deviceStorage.getItem(key);
    if (!text) return undefined;
    return Storage.isJsonString(text) ? Storage.parse(text) : text;
  },

  setItem: (key: string, value: unknown) => deviceStorage.setItem(key, Storage.stringify(value)),

  /** Whether there was something to remove. */
  async removeItem(key: string) {
    if (!(await deviceStorage.getItem(key))) return false;
    await deviceStorage.removeItem(key);
    return true;
  },

  /** Removes every item, also those of the stores. */
  clearAll: () => deviceStorage.clear(),

  isJsonString(text: string) {
    try {
      JSON.parse(text);
      return true;
    } catch {
      return false;
    }
  },

  stringify: (value: unknown) => JSON.stringify(value),
  parse: (text: string): unknown => JSON.parse(text),
};
