import { BottomSheet } from '@tessel/bottom-sheet';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { LPIBottomSheet } from '../sheet/LPIBottomSheet';
import type { CompetingMarker } from './CompetingListingsData';
import { CARD_WIDTH, ListingCard } from './ListingCard';

interface Props {
  marker: CompetingMarker;
  isVisible: boolean;
  onDismiss: () => void;
}

/** The listings of a block, side by side to compare. */
export function AllListingsSheet({ marker, isVisible, onDismiss }: Props) {
  const tessel = useTessel();
  const gap = tessel.spacing('x2');
  return (
    <LPIBottomSheet isVisible={isVisible} onDismiss={onDismiss} scrollable>
      <BottomSheet.Header title={marker.projectName} onPressIcon={onDismiss} />
      <View
        style={[
          styles.cards,
          { width: 2 * CARD_WIDTH + gap, gap, paddingBottom: tessel.spacing('x3') },
        ]}
      >
        {marker.listings.map((listing) => (
          <ListingCard key={listing.id} listing={listing} />
        ))}
      </View>
    </LPIBottomSheet>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'center' },
});
