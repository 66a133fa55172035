import { IconDeskora } from '@vd/kit/icon-font';
import { Touchable } from '@vd/kit/touchable';
import { useLocalize } from '@vd/shell/locale';
import { memo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ListingAvailabilityPrompt } from '../availability/ListingAvailabilityPrompt';
import { ListingAvailabilityToolTip } from '../availability/ListingAvailabilityToolTip';
import { ListingAvailabilitySegmentTriggerLocation } from '../events';
import type { CardContext } from './CardContext';
import { CardFooter } from './CardFooter';
import { CardStatus } from './CardStatus';
import { ExpandedCard } from './expanded/ExpandedCard';
import type { CardListing } from './facts/CardListing';
import { getCoverPhoto } from './facts/getCoverPhoto';
import { getListingTitle } from './facts/getListingTitle';
import { isActive } from './facts/listingStates';
import { CoverPhoto } from './header/CoverPhoto';
import { ListCardHeader } from './header/ListCardHeader';
import {
  LIST_CARD_HEADER_MORE_ICON_HIT_SLOP,
  LISTING_CARD_ACTIVE_OPACITY,
} from './listingCardConstants';
import { useListingCards } from './listingCardsContext';
import { useCardStyles } from './styles';
import { useListingIssues } from './useListingIssues';
import { VerificationBadge } from './VerificationBadge';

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
    setListCardExpanded: (isExpanded) =>
      setExpandedId((current) => (isExpanded ? id : current === id ? undefined : current)),
  };
  const isSelecting = isSelected !== undefined;

  return (
    <View style={[styles.container, isSelected && styles.selectedContainer]}>
      <View aria-hidden={isSelecting}>
        <Touchable
          id="listing-card"
          accessibilityLabel={headerTitle}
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
          aria-label={headerTitle}
          onPress={() => cards.select(id, listingPosition)}
          style={[StyleSheet.absoluteFill, styles.selection]}
        >
          <IconDeskora
            name={IconDeskora.icons[isSelected ? 'RadioBoxMarked' : 'RadioBoxBlank']}
            style={isSelected ? styles.selectedIcon : styles.selectionIcon}
          />
        </Pressable>
      )}
    </View>
  );
});
ListingCard.displayName = 'ListingCard';
