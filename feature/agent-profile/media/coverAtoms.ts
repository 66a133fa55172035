import { type Result, success } from '@core/result';
import type { FormFields } from '@core/services/form';
import type { UploadedMedia } from '@core/services/media';
import { type Invoke, requestAtoms } from '@core/usecase';
import type { CoverMedia } from '@feature/agent-profile/data/storedForms';
import { normalizeMediaIds } from '@feature/agent-profile/media/coverMedia';
import {
  CropAgentMediaUseCase,
  type CropRequest,
  DeleteAgentMediaUseCase,
  UploadAgentMediaBatchUseCase,
} from '@feature/agent-profile/media/mediaUseCases';
import { carouselMediaAtom } from '@feature/agent-profile/state/profileAtoms';
import { RefreshAgentProfileUseCase } from '@feature/agent-profile/state/refreshAtoms';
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

/** The service takes a new cover only where there is room, so what is to go goes first. */
export const [deleteThenUploadMultipleAction, deleteThenUploadMultipleResultAtom] = requestAtoms(
  (invoke, { mediaIdsToDelete, agentId, ...upload }: Replacement): Observable<Result<unknown>> => {
    const uploadAll = invoke(UploadAgentMediaBatchUseCase, upload).pipe(
      switchMap((result: Result<UploadedMedia[]>) =>
        result.status === 'failure'
          ? // The profile is not to go on showing what has been deleted.
            invoke(RefreshAgentProfileUseCase).pipe(
              last(),
              map(() => result),
            )
          : of(result),
      ),
    );
    return deleteAll(invoke, { mediaIds: mediaIdsToDelete, agentId }).pipe(
      switchMap(
        (deleted): Observable<Result<unknown>> =>
          deleted.status === 'success' ? uploadAll : of(deleted),
      ),
    );
  },
);
