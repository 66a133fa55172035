import { getListingName } from '@core/services/getListingName';
import type { ListingCard as ListingCardData } from '@core/services/marketplace-bff';
import { BaseCard } from '../card/BaseCard';

type Props = Partial<ListingCardData> & { isLoading?: boolean; onPress?: () => void };

export const ListingCard = ({ isLoading, onPress, ...listing }: Props) => {
  const { media, price, name, typeText, sizes, fullAddress } = listing;
  const shortName = getListingName(name ?? '', { typeText });
  const address = shortName && fullAddress?.startsWith(shortName) ? undefined : fullAddress;
  return (
    <BaseCard image={media?.cover?.V550} imageAlt={name} isLoading={isLoading} onPress={onPress}>
      <BaseCard.Body>
        <BaseCard.Title isLoading={isLoading}>{price?.pretty}</BaseCard.Title>
        <BaseCard.Description isLoading={isLoading} numberOfLines={2}>
          {shortName}
        </BaseCard.Description>
        {[typeText, sizes, address].map(
          (line) =>
            line && (
              <BaseCard.Description key={line} color="text/active/secondary">
                {line}
              </BaseCard.Description>
            ),
        )}
      </BaseCard.Body>
    </BaseCard>
  );
};
