/*
 * Shows a check box that offers cross-listing, next to its cost. While the cost is loading, the
 * box is disabled and small dots take the place of the price. The choice itself is kept by the
 * caller.
 */
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { StyleSheet, View } from 'react-native';
import { Progress } from '../progress';
import { SingleCheckBox } from '../single-check-box';
import { Text } from '../text';

export interface VdPublishWidgetProps {
  /**
   * Whether the box is ticked.
   */
  isPostCrossListing: boolean;
  /**
   * Hides a cost that is already known, too.
   */
  isCostPostCrossListingLoading: boolean;
  /** In ad credits. */
  costPostCrossListing?: number;
  /**
   * Gets the opposite of `isPostCrossListing`, that is, the state being asked for.
   */
  onEnableCrossListing: (isEnabled: boolean) => void;
}

/** Offers to post a listing on the main brand's portal, too. */
export const VdPublishWidget = ({
  isPostCrossListing,
  isCostPostCrossListingLoading,
  costPostCrossListing,
  onEnableCrossListing,
}: VdPublishWidgetProps) => (
  <View style={styles.row}>
    <SingleCheckBox
      title={t('cross_listing_offer')}
      checked={isPostCrossListing}
      disabled={isCostPostCrossListingLoading}
      onChangeValue={() => onEnableCrossListing(!isPostCrossListing)}
      style={styles.choice}
    />
    {isCostPostCrossListingLoading && <Progress indicatorSize={6} />}
    {!isCostPostCrossListingLoading && costPostCrossListing !== undefined && (
      <Text style={styles.cost}>{t('cross_listing_cost', { credits: costPostCrossListing })}</Text>
    )}
  </View>
);

/**
 * `paddingBottom` overrides `padding` on that side, so the row sits directly on what follows.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16, paddingBottom: 0 },
  choice: { flex: 1 },
  cost: { ...Fonts.weight500_14, color: Colors.text },
});
