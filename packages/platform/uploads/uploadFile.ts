import { transferFile, type Upload } from './transferFile';

const checkEvery = 10_000;
const checksWithoutProgress = 12;

/**
 * Sends a form with a file, also while the app is in the background. Resolves with any answer, also
 * a refusal. Rejects when nothing has moved for two minutes: a phone would go on trying for days.
 */
export async function uploadFile({ signal, onProgress, ...upload }: Upload) {
  const transfer = new AbortController();
  const end = () => transfer.abort();
  if (signal?.aborted) end();
  signal?.addEventListener('abort', end);

  // Checks are counted, not minutes: a phone that suspends the app makes none, and transfers go on.
  let checks = 0;
  const checking = setInterval(() => {
    checks += 1;
    if (checks === checksWithoutProgress) end();
  }, checkEvery);
  try {
    return await transferFile({
      ...upload,
      signal: transfer.signal,
      onProgress(sent, total) {
        checks = 0;
        onProgress?.(sent, total);
      },
    });
  } finally {
    clearInterval(checking);
    signal?.removeEventListener('abort', end);
  }
}
