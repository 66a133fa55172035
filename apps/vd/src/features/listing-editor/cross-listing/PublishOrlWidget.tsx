import { useLocalize } from '@vd/base/locale/useLocalize';
import { styleGroups } from '@vd/base/theme/styleGroups';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { themedStyles } from '@vd/base/theme/themedStyles';
import { perform } from '@vd/domain/requests/perform';
import { useStore } from '@vd/domain/useStore';
import { orlLogo } from '@vd/kit/artwork/shellImages';
import { Button } from '@vd/kit/Button';
import { Image } from '@vd/kit/Image';
import { Line } from '@vd/kit/Line';
import { Text } from '@vd/kit/text/Text';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { editListingOf } from '../stores/editListingOf';
import type { SummaryScreen } from '../stores/SummaryScreen';
import { askCrossListing } from './askCrossListing';
import {
  GET_ORL_CREDIT_PRICE,
  GET_ORL_CREDIT_PRICE_ACTIVATION_CREDIT,
} from './crossListingQueries';

interface Props {
  summaryScreen: Pick<SummaryScreen, 'postOnOrl' | 'handleEnablePostOnOrl'>;
  canCrossListed: boolean;
}

/** Offers to post a draft on the Orlenta portal as well. */
export const PublishOrlWidget = observer(({ summaryScreen, canCrossListed }: Props) => {
  const store = useStore();
  const editor = editListingOf(store);
  const { card: styles } = useCardStyles();
  const { colors } = useTheme();
  const { formatMessage } = useLocalize();
  const isAdded = summaryScreen.postOnOrl;
  const isOffered = editor.isListingDraft && canCrossListed;
  const { orlCreditPrice } = useGetOrlListingPrice(isOffered, editor.listing.id);
  if (!isOffered || !orlCreditPrice) return null;

  const text = (part: string, values?: Record<string, string | number>) =>
    formatMessage({ id: `edit_listing.publish_on_orl.${part}` }, values);

  return (
    <View style={styles.container}>
      <View style={styles.row}>
        <Text type={Text.types.BodyBold1}>{text('title')}</Text>
        <Image source={orlLogo} contentFit="contain" style={styles.logo} />
      </View>
      <Text type={Text.types.BodyRegular3}>
        {text('description_1')}
        <Text type={Text.types.BodyBold3}>{text('description_2')}</Text>
        {text('description_3')}
      </Text>
      <Line type={Line.types.Dashed} color={colors.border} />
      <Text type={Text.types.BodyRegular3}>{text('credit_summary')}</Text>
      <View style={styles.footer}>
        <Text type={isAdded ? Text.types.BodyBold2 : Text.types.BodyRegular2} style={styles.price}>
          {text('posting_credit', {
            credit: orlCreditPrice,
            creditName: store.features.data['credit-flattening-orl'] ? 'Ad' : 'Listing',
          })}
        </Text>
        <Button
          id="publish-on-orl-cta"
          type={isAdded ? Button.types.BorderedBasic : Button.types.Bordered}
          title={{ name: formatMessage({ id: isAdded ? 'common.removed' : 'common.add' }) }}
          onPress={() => summaryScreen.handleEnablePostOnOrl(!isAdded)}
        />
      </View>
    </View>
  );
});
PublishOrlWidget.displayName = 'PublishOrlWidget';

const useCardStyles = themedStyles((box) =>
  styleGroups({
    card: {
      container: { ...box.card, gap: 12, marginBottom: 16 },
      row: { ...box.row, flexWrap: 'wrap', gap: 8 },
      logo: { width: 24, height: 24 },
      footer: { ...box.spread, gap: 12 },
      price: { flexShrink: 1 },
    },
  }),
);

interface Price {
  results?: { postListing?: number };
}

interface Answer {
  orlCrossListing_getORLCreditPrice?: Price;
  orlCrossListing_getORLActivationCredit?: Price;
}

/** What it costs to post a listing on the Orlenta portal. Its caller observes the stores. */
function useGetOrlListingPrice(isAsked: boolean, listingId?: number) {
  const { locale } = useLocalize();
  const isByListing = !!useStore().features.data['corvane-crosslisting'];
  const [price, setPrice] = useState<{ listingId?: number; credits?: number }>({});

  useEffect(() => {
    if (!isAsked) return undefined;
    let isWanted = true;
    perform({
      task: 'asking for the price of cross-listing',
      send: () =>
        isByListing
          ? askCrossListing<Answer>(locale, GET_ORL_CREDIT_PRICE_ACTIVATION_CREDIT, { listingId })
          : askCrossListing<Answer>(locale, GET_ORL_CREDIT_PRICE),
      show: (answer) => {
        if (!isWanted) return;
        const { orlCrossListing_getORLActivationCredit: own } = answer;
        const { results } = (isByListing ? own : answer.orlCrossListing_getORLCreditPrice) ?? {};
        setPrice({ listingId, credits: results?.postListing });
      },
    });
    return () => {
      isWanted = false;
    };
  }, [isAsked, isByListing, locale, listingId]);

  const credits = price.listingId === listingId ? price.credits : undefined;
  // Only the price for all listings has a usual one.
  return { orlCreditPrice: isByListing ? credits : credits || 1 };
}
