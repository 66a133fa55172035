import { CheckboxMark } from '@tessel/selection/marks';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { LISTING_VERIFICATION } from '@vd/base/navigation/routes';
import type { CardContext } from '@vd/domain/listing/actions/CardContext';
import type { CardListing } from '@vd/domain/listing/facts/CardListing';
import { getCoverPhoto } from '@vd/domain/listing/facts/getCoverPhoto';
import { getListingTitle } from '@vd/domain/listing/facts/getListingTitle';
import { isActive } from '@vd/domain/listing/facts/listingStates';
import { CoverPhoto } from '@vd/domain/listing/header/CoverPhoto';
import { ListCardHeader } from '@vd/domain/listing/header/ListCardHeader';
import { useCardStyles } from '@vd/domain/listing/header/styles';
import {
  LIST_CARD_HEADER_MORE_ICON_HIT_SLOP,
  LISTING_CARD_ACTIVE_OPACITY,
} from '@vd/domain/listing/listingCardConstants';
import { getVLStatusText } from '@vd/domain/verification/status/getVLStatusText';
import { getVLStatus } from '@vd/domain/verification/status/VerifiedListingStatus';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { memo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ListingAvailabilityPrompt } from '../availability/ListingAvailabilityPrompt';
import { ListingAvailabilityToolTip } from '../availability/ListingAvailabilityToolTip';
import { ListingAvailabilitySegmentTriggerLocation } from '../events';
import { CardFooter } from './CardFooter';
import { CardStatus } from './CardStatus';
import { ExpandedCard } from './ExpandedCard';
import { useListingCards } from './listingCardsContext';
import { useListingIssues } from './useListingIssues';

export interface ListingCardProps {
  listing: CardListing;
  /** 1 for the first card. */
  listingPosition: number;
  /** Given in multiselect mode, when a press on the card selects it. */
  isSelected?: boolean;
}

/** One of the agent's listings: what it is, what needs doing, and what can be done. */
export const ListingCard = memo(({ listing, listingPosition, isSelected }: ListingCardProps) => {
  const { listingCard: styles } = useCardStyles();
  const { formatMessage, locale } = useLocalize();
  const cards = useListingCards();
  const issues = useListingIssues(listing);
  // A list shows one listing after the other in the same card.
  const [expandedId, setExpandedId] = useState<number>();

  const { id } = listing;
  const isListCardExpanded = expandedId === id;
  const headerTitle = getListingTitle(listing, locale) || `${id}`;
  const card: CardContext = {
    item: listing,
    headerTitle,
    listingPosition,
    issues,
    isListCardExpanded,
    setListCardExpanded(isExpanded) {
      setExpandedId((current) => (isExpanded ? id : current === id ? undefined : current));
      if (isExpanded) cards.onOpened(id);
    },
  };
  const isSelecting = isSelected !== undefined;

  return (
    <View style={[styles.container, isSelected && styles.selectedContainer]}>
      <View aria-hidden={isSelecting}>
        <Touchable
          id="listing-card"
          accessibilityState={{ expanded: isListCardExpanded }}
          activeOpacity={LISTING_CARD_ACTIVE_OPACITY}
          onPress={() => card.setListCardExpanded(!isListCardExpanded)}
          style={styles.summary}
        >
          <CoverPhoto address={getCoverPhoto(listing)} />
          <ListCardHeader item={listing} title={headerTitle} />
        </Touchable>
        {!isSelecting && (
          <Touchable
            id="listing-card-more"
            accessibilityLabel={formatMessage({ id: 'kit.more_options' })}
            activeOpacity={LISTING_CARD_ACTIVE_OPACITY}
            hitSlop={LIST_CARD_HEADER_MORE_ICON_HIT_SLOP}
            onPress={() => cards.openMenu(card)}
            style={styles.menuButton}
          >
            <IconDeskora name={IconDeskora.icons.DotsMore} style={styles.menuIcon} />
          </Touchable>
        )}
        <CardStatus card={card} />
        <VerificationBadge listing={listing} />
        {listing.promptInfo && (
          <ListingAvailabilityPrompt
            listing={listing}
            onPress={() =>
              cards.act(({ openAvailability }) =>
                openAvailability(card, ListingAvailabilitySegmentTriggerLocation.Prompt),
              )
            }
          />
        )}
        {isListCardExpanded && <ExpandedCard card={card} />}
        <CardFooter card={card} />
      </View>
      {listingPosition === 1 && isActive(listing) && !isSelecting && <ListingAvailabilityToolTip />}
      {isSelecting && (
        <Pressable
          role="checkbox"
          aria-checked={isSelected}
          aria-label={[headerTitle, listing.price?.pretty].filter(Boolean).join(', ')}
          onPress={() => cards.select(id, listingPosition)}
          style={[StyleSheet.absoluteFill, styles.selection]}
        >
          <CheckboxMark checked={isSelected} />
        </Pressable>
      )}
    </View>
  );
});
ListingCard.displayName = 'ListingCard';

/** How the operator's check of the listing stands. Leads to what can be done about it. */
function VerificationBadge({ listing }: { listing: CardListing }) {
  const { listingCard: styles } = useCardStyles();
  const { formatMessage } = useLocalize();
  const status = getVLStatus(listing);
  if (!status) return null;
  return (
    <Touchable
      id="vl-badge-btn"
      accessibilityRole="button"
      hitSlop={8}
      activeOpacity={LISTING_CARD_ACTIVE_OPACITY}
      onPress={() => NavigationService.navigate(LISTING_VERIFICATION, { listingId: listing.id })}
      style={styles.status}
    >
      <Text id="vl-badge-btn-text" type={Text.types.BodyBold3} numberOfLines={1}>
        {getVLStatusText(status, listing.verificationExpiryDate, formatMessage)}
      </Text>
      <IconDeskora name={IconDeskora.icons.ChevronRight} style={styles.expandIcon} />
    </Touchable>
  );
}
