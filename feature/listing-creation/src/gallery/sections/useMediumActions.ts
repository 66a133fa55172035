import { useTranslate } from '@core/i18n';
import {
  DeleteRemoveGarbageWasteTrashCanOutline,
  EditPencilWriteOutline,
  ImagesOutline,
  LawLegalTermsImprintBalanceOutline,
  RotateOutline,
  StarOutline,
  type TesselIcon,
} from '@tessel/icons';
import { useSetAtom } from 'jotai';
import { ListingCreationFeatureKey } from '../../data/entitlements/codes';
import { MediaSection } from '../../data/media/codes';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import type { Medium } from '../media/GalleryItem';
import type { MediaMenuAction } from '../modals/MediaMenuBottomSheet';
import { isSuspended } from '../state/galleryUIAtom';
import { useEntitlement } from '../state/useEntitlement';
import {
  deleteMediumAtom,
  pickVideoThumbnailAtom,
  rotateAtom,
  setCoverAtom,
} from './mediaHandlers';

/** What the agent has to write before something happens to a medium. */
export interface Question {
  kind: 'caption' | 'appeal';
  medium: Medium;
}

type Action = 'cover' | 'caption' | 'rotate' | 'appeal' | 'thumbnail' | 'delete';

const icons: Record<Action, TesselIcon> = {
  cover: StarOutline,
  caption: EditPencilWriteOutline,
  rotate: RotateOutline,
  appeal: LawLegalTermsImprintBalanceOutline,
  thumbnail: ImagesOutline,
  delete: DeleteRemoveGarbageWasteTrashCanOutline,
};

const actionsOf: Record<MediaSection, Action[]> = {
  [MediaSection.Photo]: ['cover', 'caption', 'rotate', 'appeal', 'delete'],
  [MediaSection.FloorPlan]: ['appeal', 'delete'],
  [MediaSection.Video]: ['cover', 'thumbnail', 'delete'],
  [MediaSection.VirtualTour]: ['thumbnail', 'delete'],
};

/** What can be done with a medium of a section. `ask` opens the dialog of a question. */
export function useMediumActions(section: MediaSection) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { hasEntitlement } = useEntitlement();
  const setCoverImage = useSetAtom(setCoverAtom);
  const handleRotate = useSetAtom(rotateAtom);
  const pickVideoThumbnail = useSetAtom(pickVideoThumbnailAtom);
  const handleDelete = useSetAtom(deleteMediumAtom);

  const isPossible = (action: Action, medium: Medium) => {
    if (action === 'appeal') return isSuspended(medium) && !medium.appealSent;
    if (action !== 'cover') return true;
    const mayCover =
      section !== MediaSection.Video || hasEntitlement(ListingCreationFeatureKey.CoverVideo);
    return mayCover && !medium.isCover && !isSuspended(medium);
  };

  return (medium: Medium, ask: (question: Question) => void): MediaMenuAction[] => {
    const presses: Record<Action, () => void> = {
      cover: () => setCoverImage(medium),
      caption: () => ask({ kind: 'caption', medium }),
      rotate: () => handleRotate(medium),
      appeal: () => ask({ kind: 'appeal', medium }),
      thumbnail: () => pickVideoThumbnail(medium),
      delete: () => handleDelete(medium, section),
    };
    return actionsOf[section]
      .filter((action) => isPossible(action, medium))
      .map((action) => ({
        id: `option-${action}`,
        title: t(`media_item_cta_${action}`),
        icon: icons[action],
        onPress: presses[action],
      }));
  };
}
