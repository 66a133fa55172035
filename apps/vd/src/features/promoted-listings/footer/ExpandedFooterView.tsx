import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { capitalizeFirstLetter } from '@vd/shell/utilities/text';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { CreditAmount } from '../CreditAmount';
import { promotedListingServiceOf } from '../stores/promotedListingServiceOf';

/** What a campaign costs a day and what it brings. */
export const ExpandedFooterView = observer(() => {
  const { budgetValue, dailyAppearanceSearch } = promotedListingServiceOf(
    useStore(),
  ).selectedCampaignConfig;
  const { formatMessage } = useLocalize();
  const text = (id: string) => formatMessage({ id: `promote_listing.campaign.footer.${id}` });
  return (
    <View style={styles.column} {...injectViewId('footer-expanded-view')}>
      <Text id="daily-result-title" type={Text.types.BodyBold2}>
        {text('est.daily.result')}
      </Text>
      <View style={styles.row}>
        <Text id="appearance-searches" type={Text.types.BodyRegular2} style={styles.label}>
          {capitalizeFirstLetter(text('appearance.searches'))}
        </Text>
        <Text id="daily-appearance" type={Text.types.BodyBold2}>
          {dailyAppearanceSearch}
        </Text>
      </View>
      <View style={styles.row}>
        <Text id="credit-usage" type={Text.types.BodyBold2} style={styles.label}>
          {text('total.crest.credit.usage')}
        </Text>
        <CreditAmount id="total-amount" amount={budgetValue} />
      </View>
    </View>
  );
});
ExpandedFooterView.displayName = 'ExpandedFooterView';

const styles = StyleSheet.create({
  column: { gap: 8, paddingBottom: 4 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  label: { flexShrink: 1 },
});
