/*
 * Renders the price part of a choice card. The index picks between a note that nothing is charged
 * and a price with the remaining balance under it. Whether the choice is a promotion, together
 * with a feature flag in the store, decides which of two kinds of credit supplies the wording, the
 * icon and the balance. As an observer it renders again when the store values it has read change.
 */
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { ACoin } from '@vd/artwork/coins/ACoin';
import { CrestCreditIcon } from '@vd/artwork/coins/CrestCreditIcon';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { numberSeparatorFormatter, strip } from '@vd/shell/utilities/numbers';
import { localeSingularOrMultiple } from '@vd/shell/utilities/text';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

interface MediaCardContentChildProps {
  /** 1 for what has to be paid. */
  index: number;
  /** The price, or the budget of a day. */
  credit?: number;
  isPromoted: boolean;
}

const coin = { width: 20, height: 20, viewBox: '0 0 24 24' };

/** What a choice costs, and what the agent has. */
export const MediaCardContentChild = observer(
  ({ index, credit = 0, isPromoted }: MediaCardContentChildProps) => {
    const { balanceCredit, features } = useStore();
    const { spacing } = useTessel();
    const { formatMessage } = useLocalize();
    // Only a promotion without the ad credits feature is paid in crest credits; anything else uses
    // ad credits, whatever the flag says.
    const isCrest = isPromoted && !features.data['promoted-listing-adcredits'];
    // A balance that is not there counts as 0, so the remaining line still renders.
    const { amount = 0 } = balanceCredit[isCrest ? 'crest' : 'ad'] ?? {};
    const text = (id: string) => formatMessage({ id });
    // The count picks the singular or multiple key, while shown is the formatted text; it is
    // passed as both credit and amount so that a message may use either name.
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
