import { transferFile, type Upload } from './transferFile';
import { whileMoving } from './whileMoving';

/**
 * Sends a form with a file, also while the app is in the background. Resolves with any answer, also
 * a refusal. Rejects when nothing moves any more: a phone would go on trying for days.
 */
export const uploadFile = ({ signal, onProgress, ...upload }: Upload) =>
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
