import { transferFile, type Upload } from './transferFile';

const checkEvery = 10_000;
const checksWithoutProgress = 12;

/**
 * The running transfers, with the checks since one of them moved. A phone sends a few files at a time:
 * as long as these move, the others only wait for their turn.
 */
const transfers = new Set<{ checks: number }>();
const noteProgress = () => {
  for (const transfer of transfers) transfer.checks = 0;
};

/**
 * Sends a form with a file, also while the app is in the background. Resolves with any answer, also
 * a refusal. Rejects when nothing has moved for two minutes: a phone would go on trying for days.
 */
export async function uploadFile({ signal, onProgress, ...upload }: Upload) {
  const ending = new AbortController();
  const end = () => ending.abort();
  if (signal?.aborted) end();
  signal?.addEventListener('abort', end);

  // Checks are counted, not minutes: a phone that suspends the app makes none, and transfers go on.
  const transfer = { checks: 0 };
  transfers.add(transfer);
  const checking = setInterval(() => {
    transfer.checks += 1;
    if (transfer.checks === checksWithoutProgress) end();
  }, checkEvery);
  try {
    const answer = await transferFile({
      ...upload,
      signal: ending.signal,
      onProgress(sent, total) {
        noteProgress();
        onProgress?.(sent, total);
      },
    });
    noteProgress();
    return answer;
  } finally {
    clearInterval(checking);
    transfers.delete(transfer);
    signal?.removeEventListener('abort', end);
  }
}
