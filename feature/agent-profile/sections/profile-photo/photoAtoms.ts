/*
 * Joins the writes of the profile photo to the screens. Each call of requestAtoms gives a pair: an
 * action atom that a screen sets to run a use case, and a result atom beside it. Two of the use
 * cases are made here and hand their input unchanged to the profile repository; the other two are
 * imported.
 */
import type { ProfilePicture } from '@core/services/media';
import { requestAtoms } from '@core/usecase';
import { DeleteAgentMediaUseCase } from '@feature/agent-profile/media/mediaUseCases';
import { profileUseCase } from '../../data/profileUseCase';
import { UpdateAgentProfileUseCase } from '../../state/UpdateAgentProfileUseCase';

export const PostNewAgentProfilePictureUseCase = profileUseCase(
  (repository, picture: ProfilePicture) => repository.postNewAgentProfilePicture(picture),
);

export const UpdatePhotoUseCase = profileUseCase((repository, photo: object) =>
  repository.updatePhoto(photo),
);

export const [postNewAgentProfilePictureActionAtom, postNewAgentProfilePictureResultAtom] =
  requestAtoms((invoke, picture: ProfilePicture) =>
    invoke(PostNewAgentProfilePictureUseCase, picture),
  );

export const [deletePhotoActionAtom, deletePhotoResultAtom] = requestAtoms(
  (invoke, photo: { id: number; agentId: number }) => invoke(DeleteAgentMediaUseCase, photo),
);

/**
 * The frame flow sends its frameColor and frameText this way, after the picture has been uploaded.
 */
export const [updatePhotoActionAtom, updatePhotoResultAtom] = requestAtoms(
  (invoke, photo: object) => invoke(UpdatePhotoUseCase, photo),
);

export const [updateAgentProfileActionAtom, updateAgentProfileResultAtom] = requestAtoms(
  (invoke, fields: object) => invoke(UpdateAgentProfileUseCase, fields),
);
