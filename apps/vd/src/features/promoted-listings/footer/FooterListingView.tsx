import { BottomView } from '@vd/kit/bottom-view';
import { Button } from '@vd/kit/button';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type CollapsedFooterProps, CollapsedFooterView } from './CollapsedFooterView';
import { ExpandedFooterView } from './ExpandedFooterView';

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
