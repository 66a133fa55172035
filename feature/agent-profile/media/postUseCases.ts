import { type FilePart, formOf } from '@core/services/form';
import { profileUseCase } from '@feature/agent-profile/data/profileUseCase';
import type { PostUploadParams } from '@feature/agent-profile/media/buildPostUploadParams';

type Id = string | number;
const quietly = { isLoadingFirst: false };

export const CreateAgentPostUseCase = profileUseCase(
  (repository, post: { title: string; [field: string]: unknown }) => repository.createPost(post),
);

export const UpdateAgentPostUseCase = profileUseCase((repository, post: object, postId: Id) =>
  repository.updatePost(post, postId),
);

export const DeleteAgentPostUseCase = profileUseCase((repository, postId: Id, _agentId: Id) =>
  repository.deletePost(postId),
);

export const GetMediaByIdUseCase = profileUseCase((repository, mediaId: Id) =>
  repository.getMediaById(mediaId),
);

export const LoadMediaForPostUseCase = profileUseCase(
  (repository, params: PostUploadParams) => repository.uploadMedia(params),
  quietly,
);

export const UploadMediaModerationUseCase = profileUseCase(
  async (repository, file: FilePart) => repository.loadMediaForModeration(await formOf({ file })),
  quietly,
);

export const UploadDocumentModerationUseCase = profileUseCase(
  async (repository, file: FilePart) =>
    repository.loadDocumentForModeration(await formOf({ file })),
  quietly,
);
