import { failure, Loading, type Result } from '@core/result';
import { type Invoke, requestAtoms } from '@core/usecase';
import type { PostUploadParams } from '@feature/agent-profile/media/buildPostUploadParams';
import { CreateAgentPostUseCase } from '@feature/agent-profile/media/postUseCases';
import { type PostMedium, step2UploadMedia } from '@feature/agent-profile/media/step2UploadMedia';
import { atom } from 'jotai';
import { map, type Observable, of, startWith, switchMap } from 'rxjs';

export interface NewPost {
  title: string;
  description: string;
  /** Of a link post. */
  link?: string;
  /** Without them the post has no medium. */
  upload?: PostUploadParams;
}

const create = (invoke: Invoke, post: Omit<NewPost, 'upload'>, featuredMedia: PostMedium[]) =>
  invoke(CreateAgentPostUseCase, { ...post, featuredMedia }).pipe(
    map((result) =>
      result.status === 'success' && result.data.isSuccess === false
        ? failure(new Error('The service has refused the post'))
        : result,
    ),
  );

/** Uploads the medium of a post, and then creates the post. */
export const [createPostFlowAction, createPostFlowResultAtom] = requestAtoms(
  (invoke, { upload, ...post }: NewPost): Observable<Result> => {
    if (!upload) return create(invoke, post, []);
    return step2UploadMedia(invoke, upload).pipe(
      switchMap((uploaded) => {
        if (uploaded.type === 'error') return of(uploaded.error);
        const { type: _, ...medium } = uploaded;
        return create(invoke, post, [medium]);
      }),
      startWith(Loading),
    );
  },
);

export const resetCreatePostFlowAtom = atom(null, (_, set) => set(createPostFlowAction, null));
