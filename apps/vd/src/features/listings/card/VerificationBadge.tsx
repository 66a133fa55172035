import { getVLStatusText } from '@vd/features/verification/listing/status/getVLStatusText';
import { getVLStatus } from '@vd/features/verification/listing/status/VerifiedListingStatus';
import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { LISTING_VERIFICATION } from '@vd/shell/constants/routes';
import { useLocalize } from '@vd/shell/locale';
import { NavigationService } from '@vd/shell/navigation/NavigationService';
import type { CardListing } from './facts/CardListing';
import { LISTING_CARD_ACTIVE_OPACITY } from './listingCardConstants';
import { useCardStyles } from './styles';

/** How the operator's check of the listing stands. Leads to what can be done about it. */
export function VerificationBadge({ listing }: { listing: CardListing }) {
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
