import { useAtomValue } from 'jotai';
import { isValidHttpUrl } from '../../../links/isValidHttpUrl';
import { type PostType, PostTypes } from '../model/PostTypes';
import {
  documentModerationResultAtom,
  mediaModerationResultAtom,
} from '../moderation/moderationAtoms';
import { isModerationBlocked } from '../moderation/moderationStatus';
import { postTitleAtom, previewDataAtom } from './formAtoms';

interface Post {
  postType: PostType;
  link: string;
  isGeneratingPreview: boolean;
}

/** Which buttons of the form have to wait. */
export function useButtonDisabled({ postType, link, isGeneratingPreview }: Post) {
  const hasTitle = useAtomValue(postTitleAtom).trim() !== '';
  const isOwnPicture = useAtomValue(previewDataAtom)?.isLocalImage === true;
  const isImageBlocked = isModerationBlocked(useAtomValue(mediaModerationResultAtom));
  const isDocumentBlocked = isModerationBlocked(useAtomValue(documentModerationResultAtom));
  const isLinkValid = link.trim() !== '' && isValidHttpUrl(link);

  const isBlocked = {
    [PostTypes.Photo]: isImageBlocked,
    [PostTypes.Document]: isDocumentBlocked,
    [PostTypes.Link]: !isLinkValid || (isOwnPicture && isImageBlocked),
  };
  return {
    isSaveDisabled: !hasTitle || isBlocked[postType],
    isGeneratePreviewDisabled: !isLinkValid || isGeneratingPreview,
  };
}
