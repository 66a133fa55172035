import { Button } from '@tessel/button';
import { ThumbsDownOutline, ThumbsUpOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useFocusEffectBackHandler } from '@vd/base/hooks/useBackHandler';
import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { LIST } from '@vd/base/navigation/routes';
import { FeedbackType } from '@vd/base/overlays/feedbackContext';
import { useFeedback, useGlobalAlertTessel } from '@vd/base/overlays/overlays';
import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import { usePromotions } from '@vd/domain/campaigns/usePromotions';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { FEEDBACK_PROMPT_CLICK } from '@vd/domain/listing/products/events';
import { useAdProductStyles } from '@vd/domain/listing/products/styles';
import {
  type ProductState,
  ProductType,
  UpsellFeedback,
} from '@vd/domain/listing/products/upsellConstants';
import { useStore } from '@vd/domain/useStore';
import { injectViewId } from '@vd/kit/injectViewId';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomButton } from './summary/BottomButton';
import { contentData, type SummaryItem } from './summary/contentData';
import { UpsellFeedbackCmp } from './summary/UpsellFeedbackCmp';
import { UpsellPurchase } from './UpsellPurchase';
import { useOfferedProducts } from './useOfferedProducts';
import { useUpsellEvents } from './useUpsellEvents';

interface UpsellSuccessScreenProps {
  route: { params: { listing: ManagedListing } };
}

/** What a new listing has now, and what it could still have. */
export const UpsellSuccessScreen = observer(({ route: { params } }: UpsellSuccessScreenProps) => {
  const { listing } = params;
  const { features, upsellService } = useStore();
  const styles = useAdProductStyles().upsell;
  const { formatMessage } = useLocalize();
  const { top } = useSafeAreaInsets();
  const { sendUpsellEndEvent } = useUpsellEvents(listing);
  const { showListingCreationFeedbackPrompt } = useListingCreationFeedback(listing.id);
  const eligibleProducts = useOfferedProducts();
  const [booked, setProducts] = useState<ProductState[]>([]);
  const products = [...booked, ...usePromotionOf(listing.id)];
  const [feedback, setFeedback] = useState<UpsellFeedback>(UpsellFeedback.None);
  const [asked, ask] = useState({ product: '', isVisible: false });

  const read = useCallback(
    () => upsellService.fetchAdProductStatus({ listingId: listing.id, callback: setProducts }),
    [upsellService, listing.id],
  );
  useEffect(() => void read(), [read]);

  const leave = () => {
    const active = products.filter(({ isActive }) => isActive);
    sendUpsellEndEvent(
      active.map(({ productType }) => productType),
      feedback,
    );
    NavigationService.showTab(LIST);
    showListingCreationFeedbackPrompt();
  };
  useFocusEffectBackHandler(() => {
    leave();
    return true;
  });

  /** Not while a purchase is on its way, or has just succeeded. */
  const askFor = (product: string) => () => {
    if (!upsellService.overlayState.isVisible) ask({ product, isVisible: true });
  };
  // Until the service tells what runs, nothing is sold: it may have been bought a moment ago.
  const areProductsKnown = upsellService.fetchProductStatusInfo.success;
  const items = contentData({
    formatMessage,
    eligibleProducts,
    upsellContent: upsellService.upsellContent,
    products,
    handleZipponModal: askFor(ProductType.Zippon),
    handlePromoteModal: askFor(ProductType.PromotedListing),
    adCreditsEnabled: !!features.data['promoted-listing-adcredits'],
  });

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <ScrollView contentContainerStyle={styles.summary}>
        {items.map((item) => (
          <SummaryCard
            key={item.key}
            item={areProductsKnown ? item : { ...item, buttonText: '' }}
          />
        ))}
      </ScrollView>
      <View style={styles.feedback}>
        <UpsellFeedbackCmp
          id="upsell-summary"
          initialStatus={feedback}
          handelFeedbackStatus={setFeedback}
        />
      </View>
      <BottomButton
        id="upsell-summary"
        buttonText={formatMessage({ id: 'common.done' })}
        buttonPress={leave}
      />
      <UpsellPurchase
        listing={listing}
        product={asked.product}
        isVisible={asked.isVisible}
        onClose={() => ask({ ...asked, isVisible: false })}
        onBought={read}
      />
    </View>
  );
});

/** A campaign is no product of the service that tells what runs. */
function usePromotionOf(listingId: number): ProductState[] {
  const { active, campaign } = usePromotions().selectedCampaignsStatusById[listingId] ?? {};
  if (!active) return [];
  const { PromotedListing: productType } = ProductType;
  return [{ productType, isActive: true, isAuto: false, endDate: campaign?.endDate ?? '' }];
}

/** One thing that a new listing has, or could have. */
function SummaryCard({ item }: { item: SummaryItem }) {
  const { spacing } = useTessel();
  const { id, title, description, icon: Icon, buttonText, onButtonPress } = item;
  return (
    <Surface
      {...injectViewId(id)}
      backgroundColor="fill/neutral/secondary"
      borderColor="border/active/secondary"
      borderWidth={1}
      borderRadius="medium"
      style={[styles.card, { gap: spacing('x3'), padding: spacing('x4') }]}
    >
      <Icon width={24} height={24} />
      <View style={[styles.texts, { gap: spacing('x1') }]}>
        <Text typography="label/m">{title}</Text>
        <Text typography="body/s">{description}</Text>
        {!!buttonText && (
          <Button small type="secondary" onPress={onButtonPress} style={styles.button}>
            <Button.Text>{buttonText}</Button.Text>
          </Button>
        )}
      </View>
    </Surface>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row' },
  texts: { flex: 1 },
  button: { alignSelf: 'flex-start', marginTop: 8 },
});

/** Asks how creating a listing went, over whatever screen comes next. */
function useListingCreationFeedback(listingId: number) {
  const alert = useGlobalAlertTessel();
  const { tell } = useOutcomes();
  const feedback = useFeedback();
  const { feedbackAnalytics } = useAnalytics();
  const { formatMessage } = useLocalize();
  const text = (id: string) => formatMessage({ id });

  const send = (action: 'close' | 'yes' | 'no') =>
    feedbackAnalytics.sendAnalytics({ listing_id: listingId, action }, FEEDBACK_PROMPT_CLICK);

  return {
    showListingCreationFeedbackPrompt: () =>
      alert.show({
        color: 'dark',
        showPrefixIcon: false,
        autoHide: false,
        dismissable: true,
        offsetBottomNav: true,
        description: text('feedbacks.lcv3.alert.message'),
        onClose: () => send('close'),
        ctas: [
          {
            variant: 'light',
            rounded: true,
            label: text('upsell.summary.feedback.up'),
            icon: <ThumbsUpOutline />,
            onClick() {
              tell(text('feedbacks.lcv3.message.success'));
              send('yes');
            },
          },
          {
            variant: 'light',
            rounded: true,
            label: text('upsell.summary.feedback.down'),
            icon: <ThumbsDownOutline width={24} height={24} />,
            onClick() {
              send('no');
              feedback.show({ type: FeedbackType.Lcv3, metadata: listingId });
            },
          },
        ],
      }),
  };
}
