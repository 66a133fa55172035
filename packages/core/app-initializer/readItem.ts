import { deviceStorage } from '@platform/storage';

/** An item that a shell has stored as JSON; a missing one has no members. */
export async function readItem<T extends object>(key: string): Promise<Partial<T>> {
  return JSON.parse((await deviceStorage.getItem(key)) || '{}');
}
