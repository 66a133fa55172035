import { type FailureResult, failure, type Result, succeededOr, success } from '@core/result';
import type { FormFields } from '@core/services/form';
import { type Invoke, requestAtoms } from '@core/usecase';
import { HalfSavedFailure } from '@feature/agent-profile/data/HalfSavedFailure';
import type { CoverMedia } from '@feature/agent-profile/data/storedForms';
import { normalizeMediaIds } from '@feature/agent-profile/media/coverMedia';
import {
  CropAgentMediaUseCase,
  type CropRequest,
  DeleteAgentMediaUseCase,
  FetchCoverUseCase,
  ReadCoverUseCase,
  UploadAgentMediaBatchUseCase,
} from '@feature/agent-profile/media/mediaUseCases';
import { carouselMediaAtom } from '@feature/agent-profile/state/profileAtoms';
import { atom } from 'jotai';
import { forkJoin, last, map, type Observable, of, switchMap } from 'rxjs';

interface Deletion {
  mediaIds: number[];
  agentId: number;
}

interface Replacement {
  mediaIdsToDelete: number[];
  uploadParamsList: FormFields[];
  existingMedia: CoverMedia[];
  agentId: number;
}

/** The ids by which the service knows the media of the cover. */
export const mediaIds = atom((get) =>
  normalizeMediaIds(get(carouselMediaAtom)?.map(({ mediaId }) => mediaId)),
);

function deleteAll(invoke: Invoke, { mediaIds: ids, agentId }: Deletion) {
  if (ids.length === 0) return of<Result>(success());
  return forkJoin(
    ids.map((id) => invoke(DeleteAgentMediaUseCase, { id, agentId }).pipe(last())),
  ).pipe(map((results): Result => results.find(({ status }) => status === 'failure') ?? success()));
}

export const [cropAgentMediaAction, cropAgentMediaResultAtom] = requestAtoms(
  (invoke, crop: { mediaId: string; cropRequest: CropRequest }) =>
    invoke(CropAgentMediaUseCase, crop),
);

export const [deleteMultipleAgentMediaAction, deleteMultipleAgentMediaResultAtom] = requestAtoms(
  (invoke, deletion: Deletion) => deleteAll(invoke, deletion),
);

/**
 * Answers of an upload get lost, and the profile may not load after it: the new media can be on the cover
 * all the same. Whoever was told of a failure then would send them again.
 */
function uploadAll(invoke: Invoke, { mediaIdsToDelete, ...upload }: Omit<Replacement, 'agentId'>) {
  const known = [...mediaIdsToDelete, ...upload.existingMedia.map(({ mediaId }) => mediaId)];
  const isNew = ({ mediaId }: CoverMedia) => !known.includes(mediaId);
  const isComplete = (cover: CoverMedia[]) =>
    cover.filter(isNew).length >= upload.uploadParamsList.length;
  const settle = (result: Result): Observable<Result> => {
    if (result.status !== 'failure') return of(result);
    const { exception: cause } = result;
    const missing =
      mediaIdsToDelete.length > 0 ? failure(new HalfSavedFailure('', { cause })) : result;
    return invoke(ReadCoverUseCase, cause, isComplete).pipe(
      map((cover) => (isComplete(succeededOr(cover, [])) ? cover : missing)),
    );
  };
  return invoke(UploadAgentMediaBatchUseCase, upload).pipe(switchMap(settle));
}

/** The service takes a new cover only where there is room, so what is to go goes first. */
const replaceAll = (invoke: Invoke, { agentId, ...replacement }: Replacement) =>
  deleteAll(invoke, { mediaIds: replacement.mediaIdsToDelete, agentId }).pipe(
    switchMap((deleted) =>
      deleted.status === 'success' ? uploadAll(invoke, replacement) : of(deleted),
    ),
  );

/** What the failed try has sent may have arrived since. It goes, too, or it would be there twice. */
function tryAgain(invoke: Invoke, replacement: Replacement, failed: FailureResult) {
  const staying = replacement.existingMedia.map(({ mediaId }) => mediaId);
  return invoke(FetchCoverUseCase).pipe(
    switchMap((cover): Observable<Result> => {
      if (cover.status !== 'success') return of(cover);
      const others = cover.data.map(({ mediaId }) => mediaId).filter((id) => !staying.includes(id));
      const mediaIdsToDelete = normalizeMediaIds([...replacement.mediaIdsToDelete, ...others]);
      return replaceAll(invoke, { ...replacement, mediaIdsToDelete });
    }),
    map((result) => {
      const isHalfSaved = failed.exception instanceof HalfSavedFailure;
      return result.status === 'failure' && isHalfSaved ? failed : result;
    }),
  );
}

export const [deleteThenUploadMultipleAction, deleteThenUploadMultipleResultAtom] = requestAtoms(
  (invoke, { earlier, ...replacement }: Replacement & { earlier?: Result }) =>
    earlier?.status === 'failure'
      ? tryAgain(invoke, replacement, earlier)
      : replaceAll(invoke, replacement),
);

export const saveCoverAtom = atom(null, (get, set, replacement: Replacement) => {
  const { uploadParamsList, existingMedia } = replacement;
  const sent = get(deleteThenUploadMultipleAction)?.uploadParamsList.map(({ caption }) => caption);
  const isSentAgain = uploadParamsList.some(({ caption }) => sent?.includes(caption));
  // Beside photos that stay, what has arrived since may be from another phone.
  const isTryAgain = isSentAgain || existingMedia.length === 0;
  const earlier = isTryAgain ? get(deleteThenUploadMultipleResultAtom) : undefined;
  return set(deleteThenUploadMultipleAction, { ...replacement, earlier });
});
