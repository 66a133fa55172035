import { useNoticesAbove } from '@core/notices';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { capitalizeFirstLetter } from '@vd/base/utilities/text/letterCase';
import { promotedListingServiceOf } from '@vd/domain/campaigns/promotedListingServiceOf';
import { useStore } from '@vd/domain/useStore';
import { Button } from '@vd/kit/Button';
import { injectViewId } from '@vd/kit/injectViewId';
import { Line } from '@vd/kit/Line';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CreditAmount } from './CreditAmount';
import { BottomView } from './components/BottomView';

export interface FooterListingViewProps extends CollapsedFooterProps {
  /** The campaign has been decided on, and can start. */
  isCampaignSummary?: boolean;
  /** A running campaign is being changed. */
  isEditCampaign?: boolean;
  disabledRestartCampaign?: boolean;
  handleRestartCampaign?: () => void;
  getHeightFooter?: (height: number) => void;
  isExpanded?: boolean;
  handleNextPress?: () => void;
  handleToPastCampaign?: () => void;
  numberOfPastCampaign?: number;
  disabledNext?: boolean;
  goBack?: () => void;
  startCampaign?: () => void;
}

/** What the campaign costs and brings, and the way on. */
export function FooterListingView({
  getHeightFooter,
  isExpanded = false,
  disabled,
  onPressCollapsed,
  ...actions
}: FooterListingViewProps) {
  const { bottom } = useSafeAreaInsets();
  const Actions = actions.isEditCampaign
    ? RestartActions
    : actions.isCampaignSummary
      ? SummaryActions
      : EditorActions;
  return (
    <View {...useNoticesAbove()}>
      <BottomView
        isExpandedFooter={isExpanded}
        getHeightView={getHeightFooter}
        renderCollapsedContent={() => (
          <CollapsedFooterView disabled={disabled} onPressCollapsed={onPressCollapsed} />
        )}
        renderExpandedContent={() => <ExpandedFooterView />}
      >
        <View style={{ paddingBottom: bottom }}>
          <Actions {...actions} />
        </View>
      </BottomView>
    </View>
  );
}

const { Large } = Button.sizes;
const { Bordered } = Button.types;

function RestartActions({
  disabledRestartCampaign,
  handleRestartCampaign,
  goBack,
}: FooterListingViewProps) {
  const { formatMessage } = useLocalize();
  const save = formatMessage({ id: 'promote_listing.edit.campaign.save_restart_campaign' });
  return (
    <View style={styles.column}>
      <Button
        id="promoted-listing-save-and-restart-campaign"
        size={Large}
        title={{ name: save }}
        disabled={disabledRestartCampaign}
        onPress={handleRestartCampaign}
      />
      <Button
        id="promoted-listing-cancel"
        type={Bordered}
        size={Large}
        title={{ name: formatMessage({ id: 'common.cancel' }) }}
        onPress={goBack}
      />
    </View>
  );
}

function SummaryActions({ goBack, startCampaign }: FooterListingViewProps) {
  const { formatMessage } = useLocalize();
  return (
    <View style={styles.row}>
      <Button
        id="promoted-listing-summary-back-cta"
        type={Bordered}
        size={Large}
        title={{ name: formatMessage({ id: 'back' }) }}
        onPress={goBack}
      />
      <Button
        id="promoted-listing-summary-confirm-cta"
        size={Large}
        title={{ name: formatMessage({ id: 'promote_listing.start.campaign' }) }}
        onPress={startCampaign}
        style={styles.main}
      />
    </View>
  );
}

function EditorActions({
  numberOfPastCampaign,
  handleToPastCampaign,
  handleNextPress,
  disabledNext,
}: FooterListingViewProps) {
  const { formatMessage } = useLocalize();
  const past = { id: 'promote_listing.campaign.footer.past.campaign' };
  return (
    <View style={styles.column}>
      {!!numberOfPastCampaign && (
        <Touchable
          id="promoted-listing-go-to-past-listing"
          accessibilityRole="link"
          onPress={handleToPastCampaign}
          style={styles.link}
        >
          <Text type={Text.types.PressableTitle}>
            {formatMessage(past, { value: numberOfPastCampaign })}
          </Text>
        </Touchable>
      )}
      <Button
        id="promoted-listing-go-to-summary"
        size={Large}
        title={{ name: formatMessage({ id: 'common.next' }) }}
        disabled={disabledNext}
        onPress={handleNextPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  main: { flex: 1 },
  link: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
});

interface CollapsedFooterProps {
  disabled?: boolean;
  onPressCollapsed?: () => void;
}

/** What a campaign costs a day and what it brings, in a line. */
const CollapsedFooterView = observer(({ disabled, onPressCollapsed }: CollapsedFooterProps) => {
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
      style={collapsedFooterViewStyles.row}
    >
      <CreditAmount id="daily-budget" amount={budgetValue} numberOfLines={1} />
      <View style={collapsedFooterViewStyles.separator}>
        <Line />
      </View>
      <View style={collapsedFooterViewStyles.appearances}>
        <Text id="daily-appearance-search" type={Text.types.BodyBold2}>
          {dailyAppearanceSearch}
        </Text>
        <Text type={Text.types.CaptionSmall} numberOfLines={2}>
          {formatMessage({ id: 'promote_listing.campaign.footer.appearance.searches' })}
        </Text>
      </View>
    </Touchable>
  );
});
CollapsedFooterView.displayName = 'CollapsedFooterView';

const collapsedFooterViewStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 44 },
  separator: { width: 16, transform: [{ rotate: '90deg' }] },
  appearances: { flex: 1 },
});

/** What a campaign costs a day and what it brings. */
const ExpandedFooterView = observer(() => {
  const { budgetValue, dailyAppearanceSearch } = promotedListingServiceOf(
    useStore(),
  ).selectedCampaignConfig;
  const { formatMessage } = useLocalize();
  const text = (id: string) => formatMessage({ id: `promote_listing.campaign.footer.${id}` });
  return (
    <View style={expandedFooterViewStyles.column} {...injectViewId('footer-expanded-view')}>
      <Text id="daily-result-title" type={Text.types.BodyBold2}>
        {text('est.daily.result')}
      </Text>
      <View style={expandedFooterViewStyles.row}>
        <Text
          id="appearance-searches"
          type={Text.types.BodyRegular2}
          style={expandedFooterViewStyles.label}
        >
          {capitalizeFirstLetter(text('appearance.searches'))}
        </Text>
        <Text id="daily-appearance" type={Text.types.BodyBold2}>
          {dailyAppearanceSearch}
        </Text>
      </View>
      <View style={expandedFooterViewStyles.row}>
        <Text id="credit-usage" type={Text.types.BodyBold2} style={expandedFooterViewStyles.label}>
          {text('total.crest.credit.usage')}
        </Text>
        <CreditAmount id="total-amount" amount={budgetValue} />
      </View>
    </View>
  );
});
ExpandedFooterView.displayName = 'ExpandedFooterView';

const expandedFooterViewStyles = StyleSheet.create({
  column: { gap: 8, paddingBottom: 4 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  label: { flexShrink: 1 },
});
