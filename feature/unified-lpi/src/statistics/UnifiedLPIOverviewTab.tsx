import { useTessel } from '@tessel/theme';
import { View } from 'react-native';
import { Breakdown } from '../breakdown/Breakdown';
import { OverviewCards } from '../constants';
import { FeedbackModal } from '../feedback/FeedbackModal';
import { GiveFeedback } from '../feedback/GiveFeedback';
import { useKeepBreakdownDataSubscribed, useUnifiedLPIUIState } from '../state';
import { UnifiedLPICoachmark } from '../tour/UnifiedLPICoachmark';
import { UnifiedLPIListingStats } from './UnifiedLPIListingStats';

/** The numbers of the listing, what they are made of, and what the agent thinks of them. */
export function UnifiedLPIOverviewTab() {
  const { color, spacing } = useTessel();
  const { selectedCard, showFeedbackModal, setShowFeedbackModal } = useUnifiedLPIUIState();
  useKeepBreakdownDataSubscribed();
  return (
    <View style={{ gap: spacing('x6'), backgroundColor: color('fill/neutral/secondary') }}>
      <UnifiedLPIListingStats />
      {selectedCard !== OverviewCards.Impressions && (
        <UnifiedLPICoachmark step={4} arrowDirection="down">
          <Breakdown />
        </UnifiedLPICoachmark>
      )}
      <View>
        <GiveFeedback />
        <FeedbackModal
          isVisible={showFeedbackModal}
          onRequestClose={() => setShowFeedbackModal(false)}
        />
      </View>
    </View>
  );
}
