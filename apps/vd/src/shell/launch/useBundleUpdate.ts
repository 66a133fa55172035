import { network } from '@platform/network';
import { updates } from '@platform/updates';
import { crashReporter } from '@vd/shell/logging';
import { useEffect, useState } from 'react';
import { measured } from './measured';

const isOnline = async () => {
  try {
    return (await network.state()).isConnected === true;
  } catch {
    return false;
  }
};

/** Ends this run of the app when there is a newer bundle. */
async function updateBundle(onFound: () => void) {
  if (!updates.isEnabled || !(await isOnline())) return;
  const { isAvailable } = await measured('expoUpdateStatusChecked', updates.check);
  if (!isAvailable) return;
  onFound();
  await measured('expoUpdateDownloaded', updates.download);
  await updates.reload();
}

/** Looks for an update once; tells whether one is being downloaded. */
export function useBundleUpdate() {
  const [isUpdating, setUpdating] = useState(false);
  useEffect(() => {
    updateBundle(() => setUpdating(true))
      .catch((error) => crashReporter.captureException(error))
      .finally(() => setUpdating(false));
  }, []);
  return isUpdating;
}
