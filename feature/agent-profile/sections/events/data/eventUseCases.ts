import type { SearchParams } from '@core/http';
import { profileUseCase } from '../../../data/profileUseCase';
import type { PostUploadParams } from '../../posts/model/buildPostUploadParams';

export const CreateAgentEventUseCase = profileUseCase((repository, event: object) =>
  repository.createAgentEvent(event),
);

export const DeleteAgentEventUseCase = profileUseCase((repository, event: SearchParams) =>
  repository.deleteAgentEvent(event),
);

export const UploadMediaUseCase = profileUseCase((repository, params: PostUploadParams) =>
  repository.uploadMedia(params),
);
