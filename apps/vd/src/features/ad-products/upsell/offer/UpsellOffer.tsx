import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { ManagedListing } from '@vd/features/listings/model';
import { Touchable } from '@vd/kit/touchable';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { madiaMap, mediaZippon, regularList, regularMap } from '../media/upsellMedia';
import { BottomButton } from '../summary';
import { UpsellPurchase } from '../UpsellPurchase';
import { MultiplierType, ProductType } from '../upsellConstants';
import { useUpsellEvents } from '../useUpsellEvents';
import { DisclaimerModal } from './DisclaimerModal';
import { MediaCardContentChild } from './MediaCardContentChild';
import { TabbedMediaViewer } from './TabbedMediaViewer';

interface UpsellOfferProps {
  listing: ManagedListing;
  product: string;
  /** The agent has chosen, and bought what was to be paid. */
  onChosen: () => void;
}

const PAID = 1;

/** A listing as it is beside what a product would make of it. */
export const UpsellOffer = observer(({ listing, product, onChosen }: UpsellOfferProps) => {
  const { upsellService } = useStore();
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const { sendPromoteChoiceEvent, sendZipponChoiceEvent } = useUpsellEvents(listing);
  const [choice, choose] = useState(PAID);
  const [isAsked, setAsked] = useState(false);
  const [isDisclaimerVisible, setDisclaimerVisible] = useState(false);

  const isPromoted = product === ProductType.PromotedListing;
  const { adCreditPrice, promotedConfig, promotedMultiplier, zipponMultiplier } =
    upsellService.upsellContent;
  const gain = isPromoted ? MultiplierType.Views : MultiplierType.Leads;
  const { value: multiplier } = isPromoted ? promotedMultiplier : zipponMultiplier;
  const text = (id: string, values?: Record<string, number>) => formatMessage({ id }, values);
  const summary = `upsell.summary.content.${product}`;
  const price = (index: number) => (
    <MediaCardContentChild
      index={index}
      credit={isPromoted ? promotedConfig.budget : adCreditPrice}
      isPromoted={isPromoted}
    />
  );

  const goOn = () => {
    // A purchase is on its way, or has just succeeded.
    if (upsellService.overlayState.isVisible) return;
    const isPaid = choice === PAID;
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
        buttonText={text(choice === PAID ? `${summary}.cta.activate` : 'upsell.regular.continue')}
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
