import { network } from '@platform/network';
import { measured } from '@platform/performance-monitor';
import { updates } from './updates';

const isOnline = async () => {
  try {
    return (await network.state()).isConnected === true;
  } catch {
    return false;
  }
};

/** Ends this run of the app when there is a newer bundle. */
export async function updateBundle(onFound: () => void) {
  if (!updates.isEnabled || !(await isOnline())) return;
  const { isAvailable } = await measured('expoUpdateStatusChecked', updates.check);
  if (!isAvailable) return;
  onFound();
  await measured('expoUpdateDownloaded', updates.download);
  await updates.reload();
}
