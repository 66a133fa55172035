import { useScreenEventTracker } from '@core/analytics';
import { useTranslate } from '@core/i18n';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useAtomValue, useStore } from 'jotai';
import { Screen } from '../core/Screen';
import { ListingCreationTranslation } from '../ListingCreationTranslation';
import { shouldShowPlatformPostingAtom } from '../steps/frame/shouldShowPlatformPostingAtom';
import type { WizardRoutes } from '../steps/frame/stackNavigationRef';
import { counted } from './cards/uploadCardStates';
import { galleryEventsAtom } from './state/galleryEvents';
import { galleryEventTrackingAtom } from './state/galleryEventTrackingAtom';
import { galleryUIAtom } from './state/galleryUIAtom';
import { galleryModuleValidationAtom, galleryValidationAtom } from './state/galleryValidation';
import { nextActionAtom } from './state/nextAction';

/** Why the agent cannot go on, and the way on once nothing is missing. */
export function useGalleryValidation() {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const store = useStore();
  const track = useScreenEventTracker();
  const navigation = useNavigation<NavigationProp<WizardRoutes>>();
  const { minUnitPhotos } = useAtomValue(galleryValidationAtom);
  const { suspendedImages } = useAtomValue(galleryModuleValidationAtom);
  const isPostingChosen = useAtomValue(shouldShowPlatformPostingAtom);

  function goOn() {
    const event = store.get(galleryEventTrackingAtom);
    if (event) track(event.event, { ...event.payload, label: `${event.label}_next` });
    store.set(galleryEventsAtom, null);
    const destination = isPostingChosen ? Screen.PlatformPosting : Screen.Preview;
    if (store.get(galleryUIAtom).listingId)
      navigation.navigate(Screen.SaveListing, { destination });
    else navigation.navigate(destination, {});
  }

  const key = 'media_grid_section_validation_unable_to_publish';
  const subHeading = [
    t(`${key}_sub_heading`, { minUnitPhotos }),
    suspendedImages > 0 && counted(t, `${key}_sub_heading_suspended`, { suspendedImages }),
  ];
  return {
    alertHeading: t(`${key}_heading`),
    subHeading: subHeading.filter(Boolean).join(' '),
    proceedToNext: () => store.set(nextActionAtom, goOn),
  };
}
