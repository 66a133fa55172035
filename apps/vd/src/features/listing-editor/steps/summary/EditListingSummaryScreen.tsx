import { Config } from '@core/env';
import { useIsFocused } from '@react-navigation/native';
import { Button } from '@vd/kit/button';
import { Countries } from '@vd/shell/constants/markets';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PublishOrlWidget } from '../../cross-listing/PublishOrlWidget';
import { useCanListingCrossListed } from '../../cross-listing/useCanListingCrossListed';
import { isReposted } from '../../document/listingPredicates';
import { useEditor } from '../../navigation/editorContext';
import type { EditListingContainer } from '../../stores/EditListingContainer';
import { editListingOf } from '../../stores/editListingOf';
import type { StepNavigation } from '../location/NextStepButton';
import { CreditSummary } from './CreditSummary';
import { ListingOverview } from './ListingOverview';
import { QualityTips } from './QualityTips';
import { usePublish } from './usePublish';
import { useSummaryStyles } from './useSummaryStyles';

/** The key of what the main button does. */
function titleOf(editor: EditListingContainer, canBeExtended: boolean) {
  const { isListingActive, isListingDraft, listing, summaryScreen } = editor;
  if (Config.COUNTRY === Countries.Th && isListingActive && !canBeExtended) return 'common.save';
  if (isReposted(listing)) return 'summary.options.repost';
  if (isListingDraft) return 'listings.activate';
  // Whether it is free is not known before the price is.
  return summaryScreen.arePricesKnown ? summaryScreen.titleCTA(listing) : 'listings.reactivate';
}

/** The last step: what the listing looks like, what it costs, and the way to the portal. */
export const EditListingSummaryScreen = observer(
  ({ navigation }: { navigation: StepNavigation }) => {
    const store = useStore();
    const editor = editListingOf(store);
    const { listing, summaryScreen } = editor;
    const { canBeExtended = true } = useEditor().params;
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

    if (listing.id === undefined) return null;
    const title = titleOf(editor, canBeExtended);
    return (
      <View style={styles.container}>
        <ScrollView contentContainerStyle={styles.content}>
          <ListingOverview />
          <CreditSummary />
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
