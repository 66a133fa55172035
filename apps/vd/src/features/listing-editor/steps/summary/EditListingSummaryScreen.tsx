import { Config } from '@core/env';
import { usePressPause } from '@platform/presses/usePressPause';
import { useIsFocused } from '@react-navigation/native';
import { Icons } from '@vd/base/constants/Icons';
import { Countries } from '@vd/base/constants/markets';
import { livePreviewUrl } from '@vd/base/endpoints/urls';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { WEB } from '@vd/base/navigation/routes';
import { getCountryCurrency, numberWithCommas } from '@vd/base/utilities/numbers';
import { creditText } from '@vd/base/utilities/text/creditText';
import { getCoverPhoto } from '@vd/domain/listing/facts/getCoverPhoto';
import { getProductNameId } from '@vd/domain/listing/products/productConfig';
import { useStore } from '@vd/domain/useStore';
import { Button } from '@vd/kit/Button';
import { Checkbox } from '@vd/kit/Checkbox';
import { Image } from '@vd/kit/Image';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Loader } from '@vd/kit/Loader';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PublishOrlWidget } from '../../cross-listing/PublishOrlWidget';
import { useCanListingCrossListed } from '../../cross-listing/useCanListingCrossListed';
import { isProductWithheld } from '../../document/isProductWithheld';
import { plainText, titleOf } from '../../document/listingFacts';
import { isReposted } from '../../document/listingPredicates';
import { useEditor } from '../../navigation/editorContext';
import { qualityScoresOf } from '../../quality/QualityScores';
import { getTopSuggestionOfHighestWeight, scoresOf } from '../../quality/suggestions';
import type { EditListingContainer } from '../../stores/EditListingContainer';
import { editListingOf } from '../../stores/editListingOf';
import type { StepNavigation } from '../location/NextStepButton';
import { addOnProducts } from './useActivation';
import { useImproveQuality } from './useImproveQuality';
import { usePublish } from './usePublish';
import { useSummaryStyles } from './useSummaryStyles';

/** The key of what the main button does. */
function actionOf(editor: EditListingContainer, canBeExtended: boolean) {
  const { isListingActive, isListingDraft, listing, summaryScreen } = editor;
  if (Config.COUNTRY === Countries.Th && isListingActive && !canBeExtended) return 'common.save';
  if (isReposted(listing)) return 'summary.options.repost';
  if (isListingDraft) return 'listings.activate';
  // Whether it is free is not known before the price is.
  return summaryScreen.arePricesKnown ? summaryScreen.titleCTA(listing) : 'listings.reactivate';
}

/** The last step: what it costs, what the listing looks like, and the way to the portal. */
export const EditListingSummaryScreen = observer(
  ({ navigation }: { navigation: StepNavigation }) => {
    const store = useStore();
    const editor = editListingOf(store);
    const { listing, summaryScreen } = editor;
    const { params } = useEditor();
    const { repostStatus } = store.listings.getListingById(listing.id ?? 0) ?? params.listing ?? {};
    const canBeExtended = repostStatus?.now ?? params.canBeExtended ?? true;
    const { summary: styles } = useSummaryStyles();
    const { formatMessage } = useLocalize();
    const { bottom } = useSafeAreaInsets();
    const { canCrossListed } = useCanListingCrossListed(listing.id);
    const { handlePress } = usePublish({ navigation, canBeExtended, canCrossListed });

    const isFocused = useIsFocused();
    // Back from the preview or another step, the agent finds the products that were taken before.
    const seen = useRef<number>(undefined);
    const refresh = useEffectEvent(() => {
      summaryScreen.listingPrices(listing, seen.current === listing.id);
      seen.current = listing.id;
      store.balanceCredit.getAvailableCredit();
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: what is due depends on the status
    useEffect(() => {
      if (isFocused && listing.id !== undefined) refresh();
    }, [isFocused, listing.id, listing.statusCode]);
    // The button that pays lies where "Next" did.
    usePressPause(isFocused && summaryScreen.arePricesKnown);

    if (listing.id === undefined) return null;
    const title = actionOf(editor, canBeExtended);
    return (
      <View style={styles.container}>
        <ScrollView contentContainerStyle={styles.content}>
          {/* On a small phone, what comes later is out of sight when the agent pays. */}
          {title !== 'common.save' && <CreditSummary />}
          <ListingOverview />
          <QualityTips navigation={navigation} />
          <PublishOrlWidget summaryScreen={summaryScreen} canCrossListed={canCrossListed} />
        </ScrollView>
        <View style={[styles.footer, { paddingBottom: 16 + bottom }]}>
          <Button
            id="summary-publish-cta"
            size={Button.sizes.Large}
            title={{ name: formatMessage({ id: title }) }}
            disabled={!summaryScreen.arePricesKnown && title !== 'common.save'}
            onPress={handlePress}
            style={styles.button}
          />
        </View>
      </View>
    );
  },
);
EditListingSummaryScreen.displayName = 'EditListingSummaryScreen';

/** The listing in short, and the way to how its visitors will see it. */
const ListingOverview = observer(() => {
  const { listing } = editListingOf(useStore());
  const { overview: styles } = useSummaryStyles();
  const { formatMessage, locale } = useLocalize();
  const { id = 0, price, location, property } = listing;
  const title = titleOf(listing, locale) || plainText(property?.name);
  const { openPreview } = useLivePreview(id, title);
  const photo = getCoverPhoto(listing);
  const address = location?.fullAddress || location?.streetName1;

  return (
    <View style={styles.container}>
      <View style={styles.photo}>
        {photo ? (
          <Image source={photo} style={styles.image} />
        ) : (
          <IconDeskora name={IconDeskora.icons.Home} style={styles.noPhotoIcon} />
        )}
      </View>
      <View style={styles.facts}>
        {!!price?.value && (
          <Text type={Text.types.H5}>
            {`${getCountryCurrency()} ${numberWithCommas(price.value)}`}
          </Text>
        )}
        <Text type={Text.types.BodyBold1}>{title}</Text>
        {!!address && <Text type={Text.types.BodyRegular3}>{address}</Text>}
        <Touchable
          id="live-preview-cta"
          accessibilityRole="link"
          onPress={openPreview}
          style={styles.previewLink}
        >
          <IconDeskora name={IconDeskora.icons.Show} style={styles.previewIcon} />
          <Text type={Text.types.Button} style={styles.previewTitle}>
            {formatMessage({ id: 'listings.live_preview' })}
          </Text>
        </Touchable>
      </View>
    </View>
  );
});
ListingOverview.displayName = 'ListingOverview';

/** Shows a listing as its visitors will see it. */
function useLivePreview(listingId: number, headerTitle: string) {
  const { locale } = useLocalize();
  return {
    openPreview: () =>
      NavigationService.navigate(WEB, {
        uri: `${(livePreviewUrl(locale) ?? '').replace('<listing_id>', String(listingId))}?isPreview=true`,
        headerTitle,
        useSafe: true,
        useToolbar: true,
        iconGoBack: Icons.Close,
      }),
  };
}

/** What it costs to put the listing on the portal, with the products that can be taken with it. */
const CreditSummary = observer(() => {
  const store = useStore();
  const { listing, summaryScreen } = editListingOf(store);
  const { credits: styles } = useSummaryStyles();
  const { formatMessage } = useLocalize();
  const { changes, total, isFetch, arePricesKnown } = summaryScreen;
  const { data: balance, fetchInfo } = store.balanceCredit;

  const price = (amount: number) => creditText(amount, formatMessage);
  const nameOf = (productType: string) => formatMessage({ id: getProductNameId(productType) });
  const due = Object.entries(changes).find(([, choice]) => choice?.isDefault);
  const addOns = isReposted(listing)
    ? []
    : addOnProducts.filter(
        (type) => changes[type] && !isProductWithheld(type, listing, store.features.data),
      );
  const isShort = !fetchInfo.loading && summaryScreen.isLowCreditsIndicator(listing, balance);

  if (!arePricesKnown) {
    return (
      <View style={styles.container}>
        {isFetch ? (
          <Loader id="credit-summary-loader" />
        ) : (
          <>
            <Text type={Text.types.BodyRegular2}>
              {formatMessage({ id: 'edit_listing.ad_credit_summary.failed' })}
            </Text>
            <Button
              type={Button.types.Textonly}
              title={{ name: formatMessage({ id: 'common.retry' }) }}
              onPress={() => summaryScreen.listingPrices(listing)}
            />
          </>
        )}
      </View>
    );
  }
  return (
    <View style={styles.container}>
      <Text type={Text.types.SubText1}>
        {formatMessage({ id: 'edit_listing.ad_credit_summary.title' })}
      </Text>
      {due?.[1] && (
        <View style={styles.row}>
          <Text type={Text.types.BodyRegular2}>{nameOf(due[0])}</Text>
          <Text type={Text.types.BodyRegular2}>{price(due[1].value)}</Text>
        </View>
      )}
      {addOns.map((type) => {
        const { isAdded = false, value = 0 } = changes[type] ?? {};
        return (
          <Touchable
            key={type}
            id={`add-on-${type}`}
            accessibilityRole="checkbox"
            accessibilityLabel={nameOf(type)}
            aria-checked={isAdded}
            onPress={() => summaryScreen.addOns(type)}
            style={styles.row}
          >
            <View style={styles.name}>
              <Checkbox type={Checkbox.types.Square} isChecked={isAdded} disabled />
              <Text type={Text.types.BodyRegular2}>{nameOf(type)}</Text>
            </View>
            <Text type={Text.types.BodyRegular2}>{price(value)}</Text>
          </Touchable>
        );
      })}
      <View style={[styles.row, styles.total]}>
        <Text type={Text.types.BodyBold2}>
          {formatMessage({ id: 'edit_listing.ad_credit_summary.total' })}
        </Text>
        <Text type={Text.types.BodyBold2}>{price(total)}</Text>
      </View>
      {!fetchInfo.error && (
        <Text type={Text.types.BodyRegular3} style={isShort && styles.warning}>
          {formatMessage(
            { id: `edit_listing.ad_credit_summary.${isShort ? 'short' : 'balance'}` },
            { balance: price(balance) },
          )}
        </Text>
      )}
    </View>
  );
});
CreditSummary.displayName = 'CreditSummary';

/** What would make the listing better, each with the way to where it is done. */
const QualityTips = observer(({ navigation }: { navigation: StepNavigation }) => {
  const store = useStore();
  const { listing } = editListingOf(store);
  const criteria = qualityScoresOf(store);
  const { credits: styles, overview } = useSummaryStyles();
  const { formatMessage } = useLocalize();
  const { handleImproveQuality } = useImproveQuality(navigation);
  useEffect(() => {
    criteria.fetchQualityScores();
  }, [criteria]);

  const tips = getTopSuggestionOfHighestWeight(
    criteria.data,
    Config.COUNTRY,
    scoresOf(listing),
    listing.property?.typeGroup,
  );
  if (tips.length === 0) return null;
  return (
    <View style={styles.container}>
      <Text type={Text.types.SubText1}>{formatMessage({ id: 'quality_tips.title' })}</Text>
      {tips.map((tip) => (
        <Touchable
          key={tip.key}
          id={`quality-tip-${tip.key}`}
          accessibilityRole="button"
          onPress={() => handleImproveQuality(tip)}
          style={styles.row}
        >
          <Text type={Text.types.BodyRegular2} style={styles.name}>
            {formatMessage({ id: `quality_tips.${tip.key}` })}
          </Text>
          <IconDeskora name={IconDeskora.icons.ChevronRight} style={overview.previewIcon} />
        </Touchable>
      ))}
    </View>
  );
});
QualityTips.displayName = 'QualityTips';
