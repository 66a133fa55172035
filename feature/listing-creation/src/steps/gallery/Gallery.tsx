import { useScreenEventTracker } from '@core/analytics';
import { useTranslate } from '@core/i18n';
import { type NavigationProp, StackActions, useNavigation } from '@react-navigation/native';
import { Alert } from '@tessel/alert';
import { RoundButton } from '@tessel/button';
import { GuideBookOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue, useSetAtom, useStore } from 'jotai';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import { Screen } from '../../base/Screen';
import { MediaSection } from '../../data/media/codes';
import { galleryUIAtom } from '../../draft/media/galleryUIAtom';
import {
  galleryModuleValidationAtom,
  galleryValidationAtom,
  showGalleryValidationErrorAtom,
  showSuspendedImagesModalAtom,
} from '../../draft/media/galleryValidation';
import { nextActionAtom } from '../../draft/media/nextAction';
import { shouldShowPlatformPostingAtom } from '../../draft/shouldShowPlatformPostingAtom';
import { counted } from '../../kit/counted';
import { Footer } from '../../kit/frame/Footer';
import { ListingCreationAlertHost } from '../../kit/frame/ListingCreationAlertHost';
import { StepTitle } from '../../kit/frame/StepTitle';
import type { WizardRoutes } from '../../kit/frame/stackNavigationRef';
import { usePauseAhead } from '../../kit/frame/usePauseAhead';
import { GlobalAlert } from '../../kit/GlobalAlert';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { UploadCards } from './cards/UploadCards';
import { AutoTaggingModal } from './modals/AutoTaggingModal';
import { GalleryModals } from './modals/GalleryModals';
import { MediaMenuBottomSheet } from './modals/MediaMenuBottomSheet';
import { SuspendedImagesAlertModal } from './modals/SuspendedImagesAlertModal';
import { useGalleryMenu } from './modals/useGalleryMenu';
import { useGalleryModals } from './modals/useGalleryModals';
import { GallerySections } from './sections/GallerySections';
import { galleryEventsAtom } from './state/galleryEvents';
import { galleryEventTrackingAtom } from './state/galleryEventTrackingAtom';
import { pickMediaAtom } from './uploads/pickMediaAtom';
import { useGalleryEffects } from './useGalleryEffects';

/** The step on which the agent adds photos, floor plans, videos and virtual tours. */
export function Gallery() {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { color, spacing } = useTessel();
  const navigation = useNavigation();
  const scrollRef = useAnimatedRef<Animated.ScrollView>();
  const scrollToTop = () => scrollRef.current?.scrollTo({ y: 0, animated: true });
  const { menuBottomSheetRef, menuActions, openMenu } = useGalleryMenu();
  const modals = useGalleryModals();
  const pickMedia = useSetAtom(pickMediaAtom);
  const { isValid, suspendedImages } = useAtomValue(galleryModuleValidationAtom);
  const [isErrorShown, showError] = useAtom(showGalleryValidationErrorAtom);
  const warnOfSuspension = useSetAtom(showSuspendedImagesModalAtom);
  const { alertHeading, subHeading, proceedToNext } = useGalleryValidation();
  usePauseAhead();
  useGalleryEffects({ scrollToTop, openGuide: () => modals.open('guide') });

  /** Photos come from the phone only; other media in several ways. */
  const add = (section: MediaSection) =>
    section === MediaSection.Photo ? pickMedia(section) : modals.addTo(section);

  const handleBackPress = () => navigation.dispatch(StackActions.popTo(Screen.Description));

  function handleNext() {
    showError(true);
    if (!isValid) scrollToTop();
    else if (suspendedImages > 0) warnOfSuspension(true);
    else proceedToNext();
  }

  return (
    <View style={[styles.screen, { backgroundColor: color('surface') }]}>
      <View style={styles.screen}>
        <Animated.ScrollView ref={scrollRef} testID="test-gallery">
          <View style={{ padding: spacing('x4') }}>
            <StepTitle screen={Screen.Gallery} />
          </View>
          {isErrorShown && !isValid && (
            <Alert color="red" style={{ margin: spacing('x4'), marginTop: 0 }}>
              <Alert.Icon />
              <Alert.Layout>
                <Alert.Layout.Title>{alertHeading}</Alert.Layout.Title>
                <Alert.Layout.BodyText numberOfLines={4}>{subHeading}</Alert.Layout.BodyText>
              </Alert.Layout>
            </Alert>
          )}
          <GalleryGuideView onGuideBtnPress={() => modals.open('guide')} />
          <UploadCards onAdd={add} />
          <View style={{ gap: spacing('x6'), padding: spacing('x4'), paddingTop: 0 }}>
            <GallerySections
              onOpenMenu={openMenu}
              scrollRef={scrollRef}
              onAdd={add}
              onOpenLibrary={() => modals.open('library')}
            />
          </View>
        </Animated.ScrollView>
        <ListingCreationAlertHost />
      </View>
      <Footer>
        <Footer.SecondaryAction onPress={handleBackPress}>{t('back')}</Footer.SecondaryAction>
        <Footer.PrimaryAction onPress={handleNext}>{t('next')}</Footer.PrimaryAction>
      </Footer>
      <GalleryModals modals={modals} />
      <SuspendedImagesAlertModal onProceed={proceedToNext} />
      <AutoTaggingModal />
      <MediaMenuBottomSheet bottomSheetRef={menuBottomSheetRef} actions={menuActions} />
      <GlobalAlert />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });

/** Why the agent cannot go on, and the way on once nothing is missing. */
function useGalleryValidation() {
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

/** Stands above the upload cards, and leads to the photo guide. */
function GalleryGuideView({ onGuideBtnPress }: { onGuideBtnPress: () => void }) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  return (
    <Surface
      backgroundColor="fill/neutral/primary"
      style={[galleryGuideViewStyles.bar, { padding: spacing('x4'), gap: spacing('x4') }]}
    >
      <View style={galleryGuideViewStyles.texts}>
        <Text typography="label/m">{t('upload_media_cards_heading')}</Text>
        <Text typography="body/xs">{t('upload_media_cards_sub_heading')}</Text>
      </View>
      <RoundButton
        small
        type="secondary"
        testID="test-gallery-guide-button"
        aria-label={t('media_guide')}
        onPress={onGuideBtnPress}
      >
        <GuideBookOutline />
      </RoundButton>
    </Surface>
  );
}

const galleryGuideViewStyles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
});
