import { useScreenEventTracker } from '@core/analytics';
import { succeededOr } from '@core/result';
import { atom, useAtomValue, useStore } from 'jotai';
import { AiVideoCtaLocationEnum, MediaSection } from '../../../data/media/codes';
import { MIN_IMAGES_FOR_AI_VIDEO_GENERATION } from '../../../data/media/limits';
import { listingAtom } from '../../../draft/listingAtoms';
import { galleryUIAtom } from '../../../draft/media/galleryUIAtom';
import { currentUserResultAtom } from '../../../draft/resultAtoms';
import {
  getAiVideoIntentResultAtom,
  updateAiVideoIntentActionAtom,
  updateAiVideoIntentResultAtom,
} from '../actions/lookups';
import { showDoneAtom, showFailureAtom } from '../alert/toasts';
import { updateGalleryEventsAtom } from '../state/galleryEvents';
import { galleryEventTrackingAtom } from '../state/galleryEventTrackingAtom';
import { translate } from '../translate';
import { isSectionDisabledAtom } from '../uploads/roomAtom';
import {
  getCanNudgeForAiVideo,
  getHasAiVideo,
  getHasMinimumImagesForAiVideo,
} from './aiVideoRules';

const { Videos, Nudge } = AiVideoCtaLocationEnum;

export const canNudgeForAiVideoAtom = atom((get) =>
  getCanNudgeForAiVideo(succeededOr(get(currentUserResultAtom), undefined), get(listingAtom)),
);

/** Whether the agent has asked for a video, now or before. */
export const hasAiVideoGenerationIntentAtom = atom((get) => {
  const isAskedFor = ['loading', 'success'].includes(
    get(updateAiVideoIntentResultAtom)?.status ?? '',
  );
  const stored = succeededOr(get(getAiVideoIntentResultAtom), undefined);
  return isAskedFor || Boolean(stored?.generateVideo);
});

const canGenerateAiVideoAtom = atom(
  (get) =>
    get(canNudgeForAiVideoAtom) && getHasMinimumImagesForAiVideo(get(galleryUIAtom).validImages),
);

/** The video that AI can make of the photos. */
export function useAiVideo() {
  const store = useStore();
  const track = useScreenEventTracker();
  const hasAiVideo = getHasAiVideo(useAtomValue(galleryUIAtom).listingVideos);
  const isFull = useAtomValue(isSectionDisabledAtom)(MediaSection.Video);
  const isOffered = useAtomValue(canNudgeForAiVideoAtom) && !hasAiVideo && !isFull;
  const hasAiVideoGenerationIntent = useAtomValue(hasAiVideoGenerationIntentAtom);
  const canGenerateAiVideo = useAtomValue(canGenerateAiVideoAtom);

  const trackVideo = (event: string, details: Record<string, unknown>) =>
    track(event, { ...store.get(galleryEventTrackingAtom)?.payload, ...details, label: event });
  const trackFailure = (reason: string) => trackVideo('ai_video_generation_failure', { reason });

  async function setAiVideoIntent() {
    const { listingId, validImages } = store.get(galleryUIAtom);
    if (!listingId) return;
    if (!store.get(canGenerateAiVideoAtom)) {
      trackFailure('not enough photos');
      store.set(updateGalleryEventsAtom, { needMoreImages: true });
      const missingImages = MIN_IMAGES_FOR_AI_VIDEO_GENERATION - validImages.length;
      const key = 'ai_video_generation_intent_failure';
      store.set(showFailureAtom, `${key}_sub_heading`, {
        heading: translate(`${key}_heading_plural`, { missingImages }),
      });
      return;
    }
    const asking = store.set(updateAiVideoIntentActionAtom);
    store.set(showDoneAtom, 'ai_video_generation_success');
    store.set(updateGalleryEventsAtom, {
      hasAiVideoGenerationIntent: true,
      aiVideoCTALocation: Nudge,
    });
    const { status } = await asking;
    if (status !== 'failure') return;
    store.set(updateGalleryEventsAtom, { hasAiVideoGenerationIntent: false });
    store.set(showFailureAtom, 'ai_video_generation_failure_technical');
    trackFailure('technical failure(server error)');
  }

  /** `location` is the button with which the agent asks for the video. */
  function generate(location: AiVideoCtaLocationEnum) {
    setAiVideoIntent();
    store.set(updateGalleryEventsAtom, { aiVideoCTALocation: Videos });
    trackVideo('ai_video_generation', { ai_video_button_location: location });
  }

  return {
    isOffered,
    /** The video is being made. */
    isUnderWay: hasAiVideoGenerationIntent && canGenerateAiVideo,
    hasAiVideoGenerationIntent,
    generate,
  };
}
