import type { FilePart, FormFields } from '@core/services/form';
import { formOf } from '@core/services/form';
import { profileUseCase } from '@feature/agent-profile/data/profileUseCase';
import type { CoverMedia } from '@feature/agent-profile/data/storedForms';

export interface CropRequest {
  modifiedFile: FilePart;
  agentId: number;
}

export interface Upload {
  uploadParams: FormFields;
  /** The media of the cover that stay. */
  existingMedia?: CoverMedia[];
}

export interface BatchUpload extends Pick<Upload, 'existingMedia'> {
  uploadParamsList: FormFields[];
}

const quietly = { isLoadingFirst: false };

export const CropAgentMediaUseCase = profileUseCase(
  (repository, { mediaId, cropRequest }: { mediaId: string; cropRequest: CropRequest }) =>
    repository.cropAgentCoverMedia(mediaId, cropRequest),
  quietly,
);

export const DeleteAgentMediaUseCase = profileUseCase(
  (repository, { id, agentId }: { id: number; agentId: number }) =>
    repository.deleteAgentCoverMedia(id, String(agentId)),
  quietly,
);

export const ReadCoverUseCase = profileUseCase(
  (repository, failure: unknown, isComplete: (cover: CoverMedia[]) => boolean) =>
    repository.readCover(failure, isComplete),
  quietly,
);

/** As visitors see it now. */
export const FetchCoverUseCase = profileUseCase(
  async (repository) => (await repository.fetchAgentProfile()).backgroundMedia ?? [],
  quietly,
);

export const ModerateImageUseCase = profileUseCase(
  async (
    repository,
    { uri, name = 'image.jpg', type = 'image/jpeg' }: Pick<FilePart, 'uri'> & Partial<FilePart>,
  ) => repository.loadMediaForModeration(await formOf({ file: { uri, name, type } })),
  quietly,
);

export const UploadAgentMediaBatchUseCase = profileUseCase(
  (repository, { uploadParamsList, existingMedia }: BatchUpload) =>
    repository.uploadAgentCoverMediaBatch(uploadParamsList, existingMedia),
  quietly,
);

export const UploadAgentMediaUseCase = profileUseCase(
  async (repository, { uploadParams, existingMedia }: Upload) =>
    (await repository.uploadAgentCoverMediaBatch([uploadParams], existingMedia))[0],
  quietly,
);
