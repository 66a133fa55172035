import { randomUUID } from '@platform/random';
import { defaultStore } from '@platform/storage';

const key = 'INSTALLATION_ID';

/** The id of this installation, the same at every launch. */
export function installationId() {
  const stored = defaultStore().getString(key);
  if (stored) return stored;
  const id = randomUUID();
  defaultStore().set(key, id);
  return id;
}

/** Finishes when the installation has its id. */
export async function ensureInstallationId() {
  installationId();
}
