import { Line } from '@vd/kit/line';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { CreditAmount } from '../CreditAmount';
import { promotedListingServiceOf } from '../stores/promotedListingServiceOf';

export interface CollapsedFooterProps {
  disabled?: boolean;
  onPressCollapsed?: () => void;
}

/** What a campaign costs a day and what it brings, in a line. */
export const CollapsedFooterView = observer(
  ({ disabled, onPressCollapsed }: CollapsedFooterProps) => {
    const { budgetValue, dailyAppearanceSearch } = promotedListingServiceOf(
      useStore(),
    ).selectedCampaignConfig;
    const { formatMessage } = useLocalize();
    return (
      <Touchable
        id="footer-collapsed-view"
        accessibilityRole="button"
        disabled={disabled}
        onPress={onPressCollapsed}
        style={styles.row}
      >
        <CreditAmount id="daily-budget" amount={budgetValue} numberOfLines={1} />
        <View style={styles.separator}>
          <Line />
        </View>
        <View style={styles.appearances}>
          <Text id="daily-appearance-search" type={Text.types.BodyBold2}>
            {dailyAppearanceSearch}
          </Text>
          <Text type={Text.types.CaptionSmall} numberOfLines={2}>
            {formatMessage({ id: 'promote_listing.campaign.footer.appearance.searches' })}
          </Text>
        </View>
      </Touchable>
    );
  },
);
CollapsedFooterView.displayName = 'CollapsedFooterView';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 44 },
  separator: { width: 16, transform: [{ rotate: '90deg' }] },
  appearances: { flex: 1 },
});
