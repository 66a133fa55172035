import { useTranslate } from '@core/i18n';
import { StackActions, useNavigation } from '@react-navigation/native';
import { Alert } from '@tessel/alert';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import { Screen } from '../core/Screen';
import { MediaSection } from '../data/media/codes';
import { ListingCreationTranslation } from '../ListingCreationTranslation';
import { Footer } from '../steps/frame/Footer';
import { ListingCreationAlertHost } from '../steps/frame/ListingCreationAlertHost';
import { GlobalAlert } from './alert/GlobalAlert';
import { GalleryGuideView } from './cards/GalleryGuideView';
import { UploadCards } from './cards/UploadCards';
import { AutoTaggingModal } from './modals/AutoTaggingModal';
import { GalleryModals } from './modals/GalleryModals';
import { MediaMenuBottomSheet } from './modals/MediaMenuBottomSheet';
import { SuspendedImagesAlertModal } from './modals/SuspendedImagesAlertModal';
import { useGalleryMenu } from './modals/useGalleryMenu';
import { useGalleryModals } from './modals/useGalleryModals';
import { GallerySections } from './sections/GallerySections';
import {
  galleryModuleValidationAtom,
  showGalleryValidationErrorAtom,
  showSuspendedImagesModalAtom,
} from './state/galleryValidation';
import { pickMediaAtom } from './uploads/pickMediaAtom';
import { useGalleryEffects } from './useGalleryEffects';
import { useGalleryValidation } from './useGalleryValidation';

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
          {isErrorShown && !isValid && (
            <Alert color="red" style={{ margin: spacing('x4') }}>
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
