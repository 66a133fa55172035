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

/** Whether files are on their way, which a logout may end. */
export const isUploading = () => transfers.size > 0;

/**
 * Lets a transfer take its time, and ends it when nothing has moved for two minutes: a large file
 * on a poor network needs longer than any fixed limit.
 */
export async function whileMoving<Answer>(
  send: (signal: AbortSignal, noteProgress: () => void) => Promise<Answer>,
  signal?: AbortSignal,
) {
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
    const answer = await send(ending.signal, noteProgress);
    noteProgress();
    return answer;
  } finally {
    clearInterval(checking);
    transfers.delete(transfer);
    signal?.removeEventListener('abort', end);
  }
}
