/*
 * A checkbox around the summary of a listing, with the listing's name as its label. Whoever
 * renders it holds the choice and must change isChosen after onToggle, or the tick stays as it
 * was.
 */
import type { ListingCard } from '@core/services/marketplace-bff';
import { Checkbox } from '@tessel/selection';
import { StyleSheet } from 'react-native';
import { ListingSummary } from './ListingSummary';

interface Props {
  listing: ListingCard;
  isChosen: boolean;
  onToggle: () => void;
}

export const ListingChoice = ({ listing, isChosen, onToggle }: Props) => (
  <Checkbox
    checked={isChosen}
    onCheckedChange={onToggle}
    aria-label={listing.name}
    testID={`checkbox-${listing.id}`}
    style={styles.checkbox}
  >
    <ListingSummary {...listing} />
  </Checkbox>
);

const styles = StyleSheet.create({ checkbox: { paddingHorizontal: 0 } });
