import { useAtom, useSetAtom } from 'jotai';
import type { PickedFile } from '../model/buildPostUploadParams';
import {
  setMediaModerationErrorAction,
  uploadMediaModerationAction,
} from '../moderation/moderationAtoms';
import { moderationFailure } from '../moderation/moderationStatus';
import { acceptedImageTypes } from '../moderation/useMediaModeration';
import { previewDataAtom } from './formAtoms';

/** Gives a link post a picture from the phone, which is then checked. */
export function useReplaceLinkImage() {
  const [preview, setPreview] = useAtom(previewDataAtom);
  const check = useSetAtom(uploadMediaModerationAction);
  const refuse = useSetAtom(setMediaModerationErrorAction);

  return ({ uri, fileName, mimeType }: PickedFile) => {
    if (!preview) return;
    const type = mimeType || 'image/jpeg';
    const name = fileName || 'image.jpg';
    if (!acceptedImageTypes.includes(type)) {
      refuse(moderationFailure);
      return;
    }
    check({ uri, name, type });
    setPreview({
      ...preview,
      imageUri: uri,
      isLocalImage: true,
      imageFileName: name,
      imageMimeType: type,
    });
  };
}
