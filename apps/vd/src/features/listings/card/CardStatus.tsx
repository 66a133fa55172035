import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { LMP_CONFIG } from '@vd/shell/constants/limits';
import { useLocalize } from '@vd/shell/locale';
import { View } from 'react-native';
import type { CardContext } from './CardContext';
import { getStatusText } from './facts/getStatusText';
import { isActive, isDraft } from './facts/listingStates';
import { ListingIssueLine } from './ListingIssueLine';
import { LISTING_CARD_ACTIVE_OPACITY } from './listingCardConstants';
import { useListingCards } from './listingCardsContext';
import { AdProductTags } from './products/AdProductTags';
import { useCardStyles } from './styles';

const day = 24 * 60 * 60_000;

const isExpiring = ({ item }: CardContext) =>
  isActive(item) &&
  (item.dates?.expiry?.unix ?? Number.POSITIVE_INFINITY) * 1000 - Date.now() <
    LMP_CONFIG.daysToShowExpiresSoonTag * day;

/** What needs doing or, when nothing does, how the listing stands; and what runs on it. */
export function CardStatus({ card }: { card: CardContext }) {
  const { listingCard: styles } = useCardStyles();
  const { formatMessage, locale } = useLocalize();
  const cards = useListingCards();
  const { item, issues } = card;
  return (
    <View style={styles.status}>
      {issues.length > 0 ? (
        <Touchable
          hitSlop={10}
          activeOpacity={LISTING_CARD_ACTIVE_OPACITY}
          onPress={() => cards.act(({ handleIssuePress }) => handleIssuePress(card))}
          style={styles.statusText}
        >
          <ListingIssueLine count={issues.length} isDraft={isDraft(item)} />
        </Touchable>
      ) : (
        <Text
          type={Text.types.BodyRegular3}
          numberOfLines={1}
          style={[styles.statusText, isExpiring(card) && styles.issue]}
        >
          {getStatusText(item, formatMessage, locale)}
        </Text>
      )}
      <AdProductTags id="listing-card-tags" item={item} />
    </View>
  );
}
