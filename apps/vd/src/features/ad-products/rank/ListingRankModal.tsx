import { CardSheet } from '@vd/features/listings/card/CardSheet';
import type { ManagedListing } from '@vd/features/listings/model';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { ACTIONS } from './ACTIONS';
import { ApexaAgentRankModal } from './apexa-agent/ApexaAgentRankModal';
import { MrtApexaAgent } from './apexa-agent/MrtApexaAgent';
import { checkIsLessThenSixInchDevice } from './checkIsLessThenSixInchDevice';
import { usePropertyName } from './listingPlace';
import { RepostRankModal } from './RepostRankModal';
import { SuggestionSkeleton } from './SuggestionSkeleton';
import { useRankProposal } from './useRankProposal';
import { ZipponRankModal } from './ZipponRankModal';

interface ListingRankModalProps {
  item: ManagedListing;
  /** The sheet is gone. */
  onClose: () => void;
}

/** How a listing ranks, and the one action that would move it up best. */
export const ListingRankModal = observer(({ item: pressed, onClose }: ListingRankModalProps) => {
  const { listings } = useStore();
  const { formatMessage } = useLocalize();
  const { height } = useWindowDimensions();
  const [isVisible, setVisible] = useState(true);
  // As the agent saw it. The action changes it while the sheet closes.
  const [item] = useState(pressed);
  const { action, typeCode, placements } = useRankProposal(item);
  const propertyName = usePropertyName(item, typeCode);
  const rankContainerHeight = height * (checkIsLessThenSixInchDevice(height) ? 0.78 : 0.68);
  const onBackPress = () => setVisible(false);

  const { rank, lastUpdated } = listings.listingRankingDataV2;
  const ranked = {
    rankData: { ...rank[item.id], lastUpdated },
    rankPrediction: listings.rankPrediction,
    district: item.location?.districtText ?? '',
    propertyName,
    rankContainerHeight,
    onBackPress,
  };
  const { slot, creditToBeCharged, stations } = placements;

  return (
    <CardSheet
      title={formatMessage({ id: 'listing-rank-modal-title' })}
      isVisible={isVisible}
      onClosePress={onBackPress}
      onDismiss={onClose}
    >
      {!action && (
        <View style={{ height: rankContainerHeight }}>
          <SuggestionSkeleton />
        </View>
      )}
      {action === ACTIONS.REPOST && <RepostRankModal item={item} {...ranked} />}
      {action === ACTIONS.ZIPPON && <ZipponRankModal item={item} {...ranked} />}
      {action === ACTIONS.MRT_AX && (
        <MrtApexaAgent axData={stations} typeCode={typeCode} {...ranked} />
      )}
      {action === ACTIONS.APEXA_AGENT && slot && (
        <ApexaAgentRankModal
          item={item}
          typeCode={typeCode}
          axData={slot}
          creditToBeCharged={creditToBeCharged}
          {...ranked}
        />
      )}
    </CardSheet>
  );
});
ListingRankModal.displayName = 'ListingRankModal';
