/*
 * Lets the agent compare the plain listing with the paid product on two tabs and go on with
 * either. The selected tab drives the button: the plain choice ends the offer through onChosen,
 * and the paid one opens UpsellPurchase, which gets onChosen as its onBought. If ad credits fall
 * short and in-app purchases are enabled, the button leads to buying credits instead. Prices,
 * balances, feature flags and the purchase overlay come from the shared store, which the screen
 * observes, so the button text and its action change together.
 */
import { Config } from '@core/env';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { BUY_AD_CREDITS } from '@vd/base/navigation/routes';
import { isInAppPurchaseEnabled } from '@vd/base/utilities/isInAppPurchaseEnabled';
import { numberSeparatorFormatter, strip } from '@vd/base/utilities/numbers';
import { localeSingularOrMultiple } from '@vd/base/utilities/text/localeSingularOrMultiple';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { MultiplierType, ProductType } from '@vd/domain/listing/products/upsellConstants';
import { useStore } from '@vd/domain/useStore';
import { ACoin } from '@vd/kit/artwork/coins/ACoin';
import { CrestCreditIcon } from '@vd/kit/artwork/coins/CrestCreditIcon';
import { BottomModalView, type BottomModalViewProps } from '@vd/kit/BottomModalView';
import { TesselTabs } from '@vd/kit/TesselTabs';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MediaCard, type MediaCardProps } from '../../components/MediaCard';
import { madiaMap, mediaZippon, regularList, regularMap } from '../media/upsellMedia';
import { BottomButton } from '../summary/BottomButton';
import { UpsellPurchase } from '../UpsellPurchase';
import { useUpsellEvents } from '../useUpsellEvents';

interface UpsellOfferProps {
  listing: ManagedListing;
  product: string;
  /** The agent has chosen, and bought what was to be paid. */
  onChosen: () => void;
}

/**
 * Does double duty as the position of the paid tab in the data array and as the index that
 * MediaCardContentChild compares with 1. Reordering the tabs or changing this number alone would
 * put the price under the wrong card.
 */
const PAID = 1;

/** A listing as it is beside what a product would make of it. */
export const UpsellOffer = observer(({ listing, product, onChosen }: UpsellOfferProps) => {
  const { balanceCredit, features, profile, upsellService } = useStore();
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const { sendPromoteChoiceEvent, sendZipponChoiceEvent } = useUpsellEvents(listing);
  const [choice, choose] = useState(PAID);
  // Setting this only opens UpsellPurchase; closing that resets it, so that a further press can
  // open it again.
  const [isAsked, setAsked] = useState(false);
  const [isDisclaimerVisible, setDisclaimerVisible] = useState(false);

  const isPromoted = product === ProductType.PromotedListing;
  const { adCreditPrice, promotedConfig, promotedMultiplier, zipponMultiplier } =
    upsellService.upsellContent;
  // Becomes the last part of the description key, and has to match the multiplier chosen on the
  // next line.
  const gain = isPromoted ? MultiplierType.Views : MultiplierType.Leads;
  const { value: multiplier } = isPromoted ? promotedMultiplier : zipponMultiplier;
  const text = (id: string, values?: Record<string, number>) => formatMessage({ id }, values);
  const summary = `upsell.summary.content.${product}`;
  // The same number is shown on the paid card and compared with the ad balance below.
  const credit = isPromoted ? promotedConfig.budget : adCreditPrice;
  // MediaCardContentChild is a const declared further down; this works because the function runs
  // on render, after the whole module has been evaluated.
  const price = (index: number) => (
    <MediaCardContentChild index={index} credit={credit} isPromoted={isPromoted} />
  );

  const isPaid = choice === PAID;
  // The same test as in MediaCardContentChild; if the two drift apart, the card names one kind of
  // credit while the button acts on the other.
  const isCrest = isPromoted && !features.data['promoted-listing-adcredits'];
  // Without a known ad balance the amount falls back to the price itself, so it is never below the
  // price and no top-up is offered.
  const { amount = credit } = balanceCredit.ad ?? {};
  const { code } = profile.profileData.webUser?.accountRule ?? {};
  // With a price of 30 and 20 ad credits the button offers a top-up; with 30 credits it activates.
  // The plain tab and a crest price rule a top-up out whatever the ad balance. The overlay check
  // matters because a purchase may already have taken the balance from 30 to 0, which would
  // otherwise turn the button into a top-up.
  const isTopUp =
    isPaid &&
    !isCrest &&
    amount < credit &&
    // Right after a purchase this offer is over.
    !upsellService.overlayState.isVisible &&
    isInAppPurchaseEnabled(code, Config.COUNTRY);
  const paidText = isTopUp ? 'ad_product.top_up' : `${summary}.cta.activate`;

  // The order matters: the overlay check keeps a second press from starting anything, and a top-up
  // leaves before the choice event is sent, so going to buy credits is not reported as a choice.
  const goOn = () => {
    // A purchase is on its way, or has just succeeded.
    if (upsellService.overlayState.isVisible) return;
    if (isTopUp) return NavigationService.navigate(BUY_AD_CREDITS);
    (isPromoted ? sendPromoteChoiceEvent : sendZipponChoiceEvent)(isPaid);
    if (isPaid) setAsked(true);
    else onChosen();
  };

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={{ gap: spacing('x4'), padding: spacing('x4') }}>
        <Text typography="title/xs">{text(`${summary}.title.inactive`)}</Text>
        <TabbedMediaViewer
          selectedIndex={choice}
          onTabChange={(index) => {
            choose(index);
            // The tab picks the counter: index 1 adds to trackUpsellClick, index 0 to
            // trackRegularClick. Both live on the shared service, not in the state of this
            // component.
            upsellService[index === PAID ? 'trackUpsellClick' : 'trackRegularClick'] += 1;
          }}
          data={[
            {
              label: text('upsell.regular'),
              content: {
                type: 'image',
                source: isPromoted ? regularMap : regularList,
                title: text('upsell.regular.title'),
                children: price(0),
              },
            },
            {
              label: text(`upsell.${isPromoted ? 'promoted' : 'with_zippon'}`),
              content: {
                type: 'video',
                source: isPromoted ? madiaMap : mediaZippon,
                title:
                  multiplier > 0
                    ? text(`${summary}.description.inactive.${gain}`, { multiplier })
                    : undefined,
                children: price(PAID),
              },
            },
          ]}
        />
        {isPromoted && (
          <Touchable
            id="upsell-disclaimer"
            accessibilityRole="button"
            hitSlop={12}
            onPress={() => {
              upsellService.trackPromoteInfoClick += 1;
              setDisclaimerVisible(true);
            }}
          >
            <Text typography="label/s">{text('upsell.promote.disclaimer.title')}</Text>
          </Touchable>
        )}
      </ScrollView>
      <BottomButton
        id="upsell"
        buttonText={text(isPaid ? paidText : 'upsell.regular.continue')}
        buttonPress={goOn}
      />
      <DisclaimerModal
        title={text('upsell.promote.disclaimer.title')}
        isVisible={isDisclaimerVisible}
        onClosePress={() => setDisclaimerVisible(false)}
        onDismiss={() => setDisclaimerVisible(false)}
      />
      <UpsellPurchase
        listing={listing}
        product={product}
        isVisible={isAsked}
        onClose={() => setAsked(false)}
        onBought={onChosen}
      />
    </View>
  );
});
UpsellOffer.displayName = 'UpsellOffer';

const styles = StyleSheet.create({ screen: { flex: 1 } });

interface MediaCardContentChildProps {
  /** 1 for what has to be paid. */
  index: number;
  /** The price, or the budget of a day. */
  credit?: number;
  isPromoted: boolean;
}

const coin = { width: 20, height: 20, viewBox: '0 0 24 24' };

/** What a choice costs, and what the agent has. */
const MediaCardContentChild = observer(
  ({ index, credit = 0, isPromoted }: MediaCardContentChildProps) => {
    const { balanceCredit, features } = useStore();
    const { spacing } = useTessel();
    const { formatMessage } = useLocalize();
    // Wording, coin, balance and number format all hang on this one flag, so that they stay in
    // step.
    const isCrest = isPromoted && !features.data['promoted-listing-adcredits'];
    // A missing balance reads as 0 here, while UpsellOffer reads a missing ad balance as the
    // price: the card then shows 0 remaining and the button does not ask for a top-up.
    const { amount = 0 } = balanceCredit[isCrest ? 'crest' : 'ad'] ?? {};
    const text = (id: string) => formatMessage({ id });
    const counted = (id: string, count: number, shown: string) =>
      formatMessage(
        { id: localeSingularOrMultiple(id, count) },
        { credit: shown, value: count, amount: shown },
      );

    if (index !== 1) {
      return (
        <Text typography="body/s">
          {text(isCrest ? 'no.crest.credits.charged' : 'no.ad.credits.charged')}
        </Text>
      );
    }
    // toFixed gives a string with two decimals, so a budget of 5 shows as 5.00 in crest credits
    // and as 5 in ad credits.
    const promotedCredit = isCrest ? strip(credit).toFixed(2) : `${strip(credit)}`;
    const promotedKey = isCrest ? 'upsell.up.to.crest.credit' : 'upsell.up.to.ad.credit';
    const Coin = isCrest ? CrestCreditIcon : ACoin;
    return (
      <View style={{ gap: spacing('x1') }}>
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: spacing('x1') }}>
          <Coin {...coin} />
          <Text typography="label/m">
            {isPromoted
              ? counted(promotedKey, credit, promotedCredit)
              : counted('ad_credit', credit, `${credit}`)}
          </Text>
          <Text typography="body/s">{text(isPromoted ? 'daily' : 'for.seven.days')}</Text>
        </View>
        <Text typography="body/xs" color="text/active/secondary">
          {counted(
            isCrest ? 'apexa_agent.booking.tab_activation_sub_title' : 'ad.credits.remaining',
            amount,
            numberSeparatorFormatter(`${amount}`),
          )}
        </Text>
      </View>
    );
  },
);
MediaCardContentChild.displayName = 'MediaCardContentChild';

interface TabbedMediaViewerProps {
  data?: readonly { label?: string; content: MediaCardProps }[];
  selectedIndex: number;
  onTabChange?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Tabs over one card, which shows what belongs to the selected one. */
function TabbedMediaViewer({
  data = [],
  selectedIndex,
  onTabChange,
  style,
}: TabbedMediaViewerProps) {
  const { spacing } = useTessel();
  // Undefined when the index lies outside data; then the tabs stand alone. The card below is keyed
  // by the index, so a change of tab mounts a new one and the state of the video card does not
  // carry over to the image card.
  const selected = data[selectedIndex];
  // Has to come after useTessel, because hooks must run in the same order on every render, and
  // data may go from empty to filled.
  if (data.length === 0) return null;
  return (
    <View style={[{ gap: spacing('x4') }, style]}>
      <TesselTabs
        id="tabbed-media"
        items={data.map(({ label }) => ({ text: label || 'miss label field' }))}
        selectedIndex={selectedIndex}
        onTabChange={onTabChange}
      />
      {selected && <MediaCard key={selectedIndex} {...selected.content} />}
    </View>
  );
}

/**
 * A further number needs a text of its own: 6 would look up upsell.promote.disclaimer.desc.6.
 */
const lines = [1, 2, 3, 4, 5];

/** On what terms a listing is promoted. */
function DisclaimerModal(sheet: Omit<BottomModalViewProps, 'children'>) {
  const { formatMessage } = useLocalize();
  return (
    <BottomModalView {...sheet}>
      {lines.map((line) => (
        <Text key={line} typography="body/s">
          {`• ${formatMessage({ id: `upsell.promote.disclaimer.desc.${line}` })}`}
        </Text>
      ))}
    </BottomModalView>
  );
}
