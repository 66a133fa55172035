import { type FailureResult, failure, type Result, success } from '@core/result';
import type { UploadedMedia } from '@core/services/media';
import type { Invoke, Outcome } from '@core/usecase';
import type { PostUploadParams } from '@feature/agent-profile/media/buildPostUploadParams';
import {
  GetMediaByIdUseCase,
  LoadMediaForPostUseCase,
} from '@feature/agent-profile/media/postUseCases';
import { first, map, type Observable, of, switchMap } from 'rxjs';

export interface PostMedium {
  mediaUrl: string;
  thumbnail?: string;
  mimeType: string;
  sortOrder?: number;
  mediaId: number;
}

export type UploadedPostMedia =
  ({ type: 'skip' | 'success' } & PostMedium) | { type: 'error'; error: FailureResult };

const isOutcome = <T>(result: Result<T>): result is Outcome<T> => result.status !== 'loading';

type Address = Pick<PostMedium, 'mediaUrl' | 'thumbnail'>;

/** Where an uploaded medium lies. Some answers leave it to a second question. */
function addressOf(invoke: Invoke, { media, cdn }: UploadedMedia): Observable<Outcome<Address>> {
  if (cdn?.original) return of(success({ mediaUrl: cdn.original, thumbnail: cdn.thumbnail }));
  return invoke(GetMediaByIdUseCase, media).pipe(
    first(isOutcome),
    map((found) => {
      if (found.status === 'failure') return found;
      const [medium] = found.data;
      return medium?.url
        ? success({ mediaUrl: medium.url, thumbnail: medium.thumbnailUrl })
        : failure(new Error('Media URL not available'));
    }),
  );
}

/** Uploads the medium of a post or an event. A picture that is on the web already stays there. */
export function step2UploadMedia(
  invoke: Invoke,
  params: PostUploadParams,
  Upload = LoadMediaForPostUseCase,
): Observable<UploadedPostMedia> {
  const { isHttpUrl, uri, type: mimeType } = params.mediaFile;
  if (isHttpUrl) return of({ type: 'skip', mediaUrl: uri, mimeType, sortOrder: 1, mediaId: 0 });

  return invoke(Upload, params).pipe(
    first(isOutcome),
    switchMap((upload): Observable<UploadedPostMedia> => {
      if (upload.status === 'failure') return of({ type: 'error', error: upload });
      const { media: mediaId, sortOrder } = upload.data;
      return addressOf(invoke, upload.data).pipe(
        map((address) =>
          address.status === 'failure'
            ? { type: 'error', error: address }
            : { type: 'success', ...address.data, mimeType, sortOrder, mediaId },
        ),
      );
    }),
  );
}
