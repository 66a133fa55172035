import { useAgentsTranslation } from '@feature/agent-profile/useAgentsTranslation';
import { useSetAtom } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { type PostType, PostTypes } from '../PostTypes';
import {
  setMediaModerationErrorAction,
  uploadDocumentModerationAction,
  uploadMediaModerationAction,
} from './moderationAtoms';

export const acceptedImageTypes = ['image/jpeg', 'image/x-png', 'image/png'];

interface Medium {
  postType: PostType;
  uri?: string;
  fileName?: string;
  mimeType?: string;
}

/** Has the picked file of a post checked, and another one as soon as it is picked. */
export function useMediaModeration({ postType, uri, fileName, mimeType }: Medium) {
  const translate = useAgentsTranslation();
  const checkImage = useSetAtom(uploadMediaModerationAction);
  const checkDocument = useSetAtom(uploadDocumentModerationAction);
  const refuse = useSetAtom(setMediaModerationErrorAction);

  const check = useEffectEvent(() => {
    if (!uri) return;
    if (postType === PostTypes.Document) {
      const type = mimeType || 'application/pdf';
      checkDocument({ uri, name: fileName || 'document.pdf', type });
    }
    if (postType !== PostTypes.Photo) return;
    if (mimeType && acceptedImageTypes.includes(mimeType)) {
      checkImage({ uri, name: fileName || 'image.jpg', type: mimeType });
    } else {
      refuse(translate('upload_type_error'));
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: one check for each file
  useEffect(() => check(), [postType, uri, fileName, mimeType]);
}
