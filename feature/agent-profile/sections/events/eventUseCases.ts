import type { SearchParams } from '@core/http';
import type { PostUploadParams } from '@feature/agent-profile/media/buildPostUploadParams';
import { profileUseCase } from '../../data/profileUseCase';

export const CreateAgentEventUseCase = profileUseCase(
  (repository, event: { eventName: string; [field: string]: unknown }) =>
    repository.createAgentEvent(event),
);

export const DeleteAgentEventUseCase = profileUseCase((repository, event: SearchParams) =>
  repository.deleteAgentEvent(event),
);

export const UploadMediaUseCase = profileUseCase((repository, params: PostUploadParams) =>
  repository.uploadMedia(params),
);
