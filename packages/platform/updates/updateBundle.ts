import { network } from '@platform/network';
import { measured } from '@platform/performance-monitor';
import { updates } from './updates';

/**
 * In milliseconds. An agent who has begun to work is not interrupted, and nobody waits longer on a poor
 * network: the newer bundle then serves the next launch.
 */
const patience = { check: 5_000, download: 15_000 };

const mayBeOnline = async () => {
  try {
    return (await network.state()).isConnected !== false;
  } catch {
    return false;
  }
};

/** Ends this run of the app when there is a newer bundle, and it is found while nobody works yet. */
export async function updateBundle(onFound: () => void, checkPatience = patience.check) {
  if (!updates.isEnabled || !(await mayBeOnline())) return;
  const isCheckedInTime = within(checkPatience);
  const { isAvailable } = await measured('expoUpdateStatusChecked', updates.check);
  if (!isAvailable) return;
  if (!isCheckedInTime()) return updates.download();

  onFound();
  const isDownloadedInTime = within(patience.download);
  const download = measured('expoUpdateDownloaded', updates.download);
  let waiting: ReturnType<typeof setTimeout> | undefined;
  const impatience = new Promise((end) => {
    waiting = setTimeout(end, patience.download);
  });
  await Promise.race([download, impatience]).finally(() => clearTimeout(waiting));
  if (isDownloadedInTime()) await updates.reload();
}

/** By the clock: a phone stops the timers of an app that the agent has left. */
function within(time: number) {
  const end = Date.now() + time;
  return () => Date.now() < end;
}
