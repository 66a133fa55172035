import { failure, Loading } from '@core/result';
import type { FilePart } from '@core/services/form';
import { requestAtoms } from '@core/usecase';
import { atom } from 'jotai';
import { of, startWith } from 'rxjs';
import { UploadDocumentModerationUseCase, UploadMediaModerationUseCase } from '../postUseCases';

/** A file to check, or why it need not be asked about. */
type ImageCheck = FilePart | { error: string };

export const [uploadMediaModerationAction, mediaModerationResultAtom] = requestAtoms(
  (invoke, check: ImageCheck) =>
    'error' in check
      ? of(failure(new Error(check.error)))
      : invoke(UploadMediaModerationUseCase, check).pipe(startWith(Loading)),
);

export const [uploadDocumentModerationAction, documentModerationResultAtom] = requestAtoms(
  (invoke, file: FilePart) =>
    invoke(UploadDocumentModerationUseCase, file).pipe(startWith(Loading)),
);

export const setMediaModerationErrorAction = atom(null, (_, set, error: string) =>
  set(uploadMediaModerationAction, { error }),
);

/** The next post begins without the verdicts on the one before. */
export const resetModerationAtom = atom(null, (_, set) => {
  set(uploadMediaModerationAction, null);
  set(uploadDocumentModerationAction, null);
});
