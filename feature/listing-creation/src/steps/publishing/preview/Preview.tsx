import { useTranslate } from '@core/i18n';
import { WebView } from '@platform/web-view';
import { Alert } from '@tessel/alert';
import { Button } from '@tessel/button';
import { Segment } from '@tessel/segment';
import { Spinner } from '@tessel/spinner';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Screen } from '../../../base/Screen';
import type { Marketplace } from '../../../data/listings-wrapper/codes';
import { galleryValidationAtom } from '../../../draft/media/galleryValidation';
import { checkMediaStatusActionAtom } from '../../../draft/media/mediaActions';
import { loadCreditSummaryAtom } from '../../../draft/resultAtoms';
import { ListingCreationAlertHost } from '../../../kit/frame/ListingCreationAlertHost';
import { StepTitle } from '../../../kit/frame/StepTitle';
import { GlobalAlert } from '../../../kit/GlobalAlert';
import { SuspendedAlertModal } from '../../../kit/SuspendedAlertModal';
import { ListingCreationTranslation } from '../../../ListingCreationTranslation';
import type { PlatformPostingOption } from '../offerings/platformOptionOf';
import { selectedPlatformsAtom } from '../offerings/selectedPlatformsAtom';
import { portalLooks } from '../portalLooks';
import { useFreshPrices } from '../posting/prices';
import { useReturn } from '../useReturn';
import { PreviewFooter } from './PreviewFooter';
import {
  defaultTabAtom,
  marketplaceOptionsTabAtom,
  previewUIAtom,
  showSuspendedModalAtom,
  tabAtom,
} from './previewAtoms';

/** The last step of the wizard: the listing as buyers will see it, and the way online. */
export function Preview() {
  const { color } = useTessel();
  const { hasValidImages, suspendedImagesCount, isMarketplaceEnabled, platformOptions } =
    useAtomValue(previewUIAtom);
  const { minUnitPhotos } = useAtomValue(galleryValidationAtom);
  const [isModalVisible, setModalVisible] = useAtom(showSuspendedModalAtom);
  const [tab, setTab] = useAtom(tabAtom);
  const setSelection = useSetAtom(selectedPlatformsAtom);
  const [isHeaderShown, setHeaderShown] = useState(true);
  const defaultTab = useAtomValue(defaultTabAtom);
  useFreshPrices();
  useReturn(useSetAtom(loadCreditSummaryAtom)); // who was short may have got more credits
  useFreshPhotos();
  useNewlySuspended();

  useEffect(() => setTab(defaultTab), [defaultTab, setTab]);

  const postOnTab = () => setSelection((selection) => [...selection, tab]);

  return (
    <View style={[styles.filling, { backgroundColor: color('surface') }]}>
      {!hasValidImages && suspendedImagesCount > 0 && (
        <SuspendedAlert photos={suspendedImagesCount} minUnitPhotos={minUnitPhotos} />
      )}
      {isHeaderShown && <PreviewHeader />}
      <View style={styles.filling}>
        {isMarketplaceEnabled ? (
          <ListingPage isHeaderShown={isHeaderShown} onHeaderChange={setHeaderShown} />
        ) : (
          <MarketplaceNotSelected
            marketplace={tab}
            onPostListing={postOnTab}
            platformOptions={platformOptions}
          />
        )}
        <ListingCreationAlertHost />
        <GlobalAlert />
      </View>
      <PreviewFooter />
      <SuspendedAlertModal
        id="preview-suspended-images-alert-modal"
        isVisible={isModalVisible}
        photos={suspendedImagesCount}
        onClose={() => setModalVisible(false)}
      />
    </View>
  );
}

/** Photos may have been suspended meanwhile. */
function useFreshPhotos() {
  const checkMediaStatus = useSetAtom(checkMediaStatusActionAtom);
  const { listingImages } = useAtomValue(previewUIAtom);

  const checkPhotos = useEffectEvent(() => {
    const mediaIds = listingImages.map(({ id }) => id);
    if (mediaIds.length > 0) checkMediaStatus({ mediaIds });
  });
  useEffect(() => checkPhotos(), []);
}

/** Tells the agent of photos that turn out to be suspended now. Too few of them say so by themselves. */
function useNewlySuspended() {
  const { hasValidImages, suspendedImagesCount } = useAtomValue(previewUIAtom);
  const showModal = useSetAtom(showSuspendedModalAtom);
  const known = useRef(suspendedImagesCount);
  useEffect(() => {
    if (suspendedImagesCount > known.current && hasValidImages) showModal(true);
    known.current = suspendedImagesCount;
  }, [suspendedImagesCount, hasValidImages, showModal]);
}

function PreviewHeader() {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  const { shouldShowMarketplaceTabs } = useAtomValue(previewUIAtom);
  const options = useAtomValue(marketplaceOptionsTabAtom);
  const [tab, setTab] = useAtom(tabAtom);

  function select(key: string) {
    const option = options.find(({ code }) => code === key);
    if (option) setTab(option.code);
  }

  return (
    <View style={{ gap: spacing('x2'), padding: spacing('x4') }}>
      <StepTitle screen={Screen.Preview} title={t('preview_heading')} />
      <Text typography="body/s">{t('preview_sub_heading')}</Text>
      {shouldShowMarketplaceTabs && (
        <Segment
          items={options.map(({ code, icon, text }) => ({ eventKey: code, icon, label: text }))}
          activeKey={tab}
          onSelect={select}
        />
      )}
    </View>
  );
}

interface PageProps {
  isHeaderShown: boolean;
  onHeaderChange: (isShown: boolean) => void;
}

/** The listing on the web site of a portal. The header makes room for it while the agent reads on. */
function ListingPage({ isHeaderShown, onHeaderChange }: PageProps) {
  const { previewUrl, accessToken } = useAtomValue(previewUIAtom);
  const [isLoading, setLoading] = useState(true);
  const lastOffset = useRef(0);
  const source = useMemo(
    () => ({
      uri: previewUrl,
      headers: { Authorization: `Bearer ${accessToken}`, mobileapp: 'true' },
    }),
    [previewUrl, accessToken],
  );

  function handleScroll(offset: number) {
    const isScrollingDown = offset > lastOffset.current;
    lastOffset.current = offset;
    if (isScrollingDown && isHeaderShown && offset > 50) onHeaderChange(false);
    if (!isScrollingDown && !isHeaderShown && offset < 100) onHeaderChange(true);
  }

  return (
    <>
      {previewUrl && accessToken && (
        <WebView
          source={source}
          onLoadStart={() => setLoading(true)}
          onLoadEnd={() => setLoading(false)}
          onError={() => setLoading(false)}
          onScroll={({ nativeEvent }) => handleScroll(nativeEvent.contentOffset.y)}
        />
      )}
      {isLoading && (
        <View style={styles.overlay}>
          <Spinner />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  filling: { flex: 1 },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
});

interface MarketplaceNotSelectedProps {
  marketplace: Marketplace;
  onPostListing: () => void;
  platformOptions: readonly PlatformPostingOption[];
}

/** Stands in the place of the preview on a portal where the listing is not to be posted. */
function MarketplaceNotSelected({
  marketplace,
  onPostListing,
  platformOptions,
}: MarketplaceNotSelectedProps) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  const option = platformOptions.find(({ id }) => id === marketplace);
  const portal = t(portalLooks[marketplace].titleKey);
  return (
    <View
      style={[marketplaceNotSelectedStyles.centre, { gap: spacing('x4'), padding: spacing('x6') }]}
    >
      <Text typography="label/l" style={marketplaceNotSelectedStyles.text}>
        {t('preview_not_selected_title', { portal })}
      </Text>
      {option?.isDisabled ? (
        <Text typography="body/s" style={marketplaceNotSelectedStyles.text}>
          {t('preview_not_selected_unavailable', { portal })}
        </Text>
      ) : (
        <Button onPress={onPostListing}>
          <Button.Text>{t('preview_not_selected_action', { portal })}</Button.Text>
        </Button>
      )}
    </View>
  );
}

const marketplaceNotSelectedStyles = StyleSheet.create({
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
});

interface SuspendedAlertProps {
  /** How many are suspended. */
  photos: number;
  minUnitPhotos: number;
}

/** Says that too few photos are left for the listing to be posted. */
function SuspendedAlert({ photos, minUnitPhotos }: SuspendedAlertProps) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  const number = photos > 1 ? 'plural' : 'singular';
  return (
    <Alert color="red" testID="test-images-suspended-alert" style={{ margin: spacing('x4') }}>
      <Alert.Icon />
      <Alert.Layout>
        <Alert.Layout.Title>
          {t('media_grid_section_validation_unable_to_publish_heading')}
        </Alert.Layout.Title>
        <Alert.Layout.BodyText numberOfLines={3}>
          {t(`preview_suspended_alert_description_${number}`, { count: photos, minUnitPhotos })}
        </Alert.Layout.BodyText>
      </Alert.Layout>
    </Alert>
  );
}
