import { agentAtom } from '@core/usecase';
import { useFocusEffect } from '@react-navigation/native';
import { useAtomValue, useSetAtom, useStore } from 'jotai';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { listingIdParamAtom } from '../../base/parameterAtoms';
import { galleryUIAtom } from '../../draft/media/galleryUIAtom';
import { showGalleryValidationErrorAtom } from '../../draft/media/galleryValidation';
import { checkMediaStatusActionAtom } from '../../draft/media/mediaActions';
import { showAlertAtom } from '../../kit/alertAtoms';
import { getAiVideoIntentActionAtom } from './actions/lookups';
import { extractTiktokVideoId } from './media/embeds';
import { translate } from './translate';
import { showGalleryAtom } from './uploads/uploadActions';
import { shownGalleryAtom } from './uploads/uploadBatchStateAtom';

const hasShownMediaGuideAtom = agentAtom(false);

interface Callbacks {
  scrollToTop: () => void;
  openGuide: () => void;
}

/** What happens when the agent comes to the gallery, and when the cover changes. */
export function useGalleryEffects({ scrollToTop, openGuide }: Callbacks) {
  const store = useStore();
  const { listingId, cover } = useAtomValue(galleryUIAtom);
  const isEdited = useAtomValue(listingIdParamAtom) !== undefined;
  const showValidationError = useSetAtom(showGalleryValidationErrorAtom);

  const enter = useEffectEvent(() => {
    const { orderedImages, listingFloorplans, shouldShowOnboardingMessage } =
      store.get(galleryUIAtom);
    if (listingId) store.set(getAiVideoIntentActionAtom);
    const mediaIds = [...orderedImages, ...listingFloorplans].map(({ id }) => id);
    if (mediaIds.length > 0) store.set(checkMediaStatusActionAtom, { mediaIds });
    const needsGuide = shouldShowOnboardingMessage && orderedImages.length === 0;
    if (needsGuide && !store.get(hasShownMediaGuideAtom)) {
      store.set(hasShownMediaGuideAtom, true);
      // The step is still sliding in.
      setTimeout(openGuide, 500);
    }
  });
  useEffect(() => enter(), []);

  const coverId = cover?.id;
  useEffect(() => {
    const { listingVideos } = store.get(galleryUIAtom);
    const video = listingVideos.find(({ id }) => id === coverId);
    if (!extractTiktokVideoId(video?.embed_html ?? '')) return;
    const notice = 'media_cover_issues_autoplay';
    setTimeout(() => {
      store.set(showAlertAtom, {
        color: 'gray',
        heading: translate(`${notice}_heading`),
        description: translate(`${notice}_sub_heading`),
        offsetBottomNav: true,
        delay: 10_000,
      });
    }, 1000);
  }, [coverId, store]);

  const scroll = useEffectEvent(scrollToTop);
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => scroll(), 100);
      store.set(showGalleryAtom, listingId);
      // What is missing in a listing that stands on the service shows from the start.
      showValidationError(isEdited);
      return () => {
        clearTimeout(timer);
        store.set(shownGalleryAtom, undefined);
        showValidationError(false);
      };
    }, [store, listingId, isEdited, showValidationError]),
  );
}
