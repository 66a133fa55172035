import { AppState } from 'react-native';
import { transferFile, type Upload } from './transferFile';
import { whileMoving } from './whileMoving';

interface SingleUpload extends Upload {
  /** Looks whether the file has arrived though the transfer was ended. Then it is not sent again. */
  hasArrived?: () => Promise<boolean>;
}

/**
 * Sends a form with a file. Resolves with any answer, also a refusal. Rejects when nothing moves any
 * more: a phone would go on trying for days. Android ends transfers soon after the agent has left the app;
 * such a one begins anew when they are back.
 */
export async function uploadFile({ hasArrived, ...upload }: SingleUpload) {
  let ending: unknown;
  let wasAway = AppState.currentState === 'background';
  const watching = AppState.addEventListener('change', (state) => {
    wasAway ||= state === 'background';
  });
  try {
    return await send(upload);
  } catch (failure) {
    // It may show only after the return that the transfer has ended.
    if (upload.signal?.aborted || !wasAway) throw failure;
    ending = failure;
  } finally {
    watching.remove();
  }
  if (AppState.currentState === 'background') await isBack(upload.signal);
  // Where nobody can tell, the caller decides.
  if (await hasArrived?.().catch(() => true)) throw ending;
  return send(upload);
}

const isBack = (signal?: AbortSignal) =>
  new Promise<void>((resolve, reject) => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
    signal?.addEventListener('abort', () => {
      subscription.remove();
      reject(signal.reason);
    });
  });

const send = ({ signal, onProgress, ...upload }: Upload) =>
  whileMoving(
    (ending, noteProgress) =>
      transferFile({
        ...upload,
        signal: ending,
        onProgress(sent, total) {
          noteProgress();
          onProgress?.(sent, total);
        },
      }),
    signal,
  );
