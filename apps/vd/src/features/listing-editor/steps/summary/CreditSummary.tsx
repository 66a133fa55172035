import { getProductNameId } from '@vd/features/ad-products/adProducts';
import { Button } from '@vd/kit/button';
import { Checkbox } from '@vd/kit/checkbox';
import { Loader } from '@vd/kit/loader';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { creditText } from '@vd/shell/utilities/text';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { isReposted } from '../../document/listingPredicates';
import { editListingOf } from '../../stores/editListingOf';
import { addOnProducts } from './useActivation';
import { useSummaryStyles } from './useSummaryStyles';

/** What it costs to put the listing on the portal, with the products that can be taken with it. */
export const CreditSummary = observer(() => {
  const store = useStore();
  const { listing, summaryScreen } = editListingOf(store);
  const { credits: styles } = useSummaryStyles();
  const { formatMessage } = useLocalize();
  const { changes, total, isFetch, arePricesKnown } = summaryScreen;
  const { data: balance, fetchInfo } = store.balanceCredit;

  const price = (amount: number) => creditText(amount, formatMessage);
  const nameOf = (productType: string) => formatMessage({ id: getProductNameId(productType) });
  const due = Object.entries(changes).find(([, choice]) => choice?.isDefault);
  const addOns = isReposted(listing) ? [] : addOnProducts.filter((type) => changes[type]);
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
