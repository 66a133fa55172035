import type { ListingCard as ListingCardData } from '@core/services/marketplace-bff';
import { BuildingOutline, PinLocationOutline, RulerOutline } from '@tessel/icons';
import { BaseCard } from '../card/BaseCard';

type Props = Partial<ListingCardData> & { isLoading?: boolean; onPress?: () => void };

export const ListingCard = ({
  media,
  price,
  name,
  typeText,
  sizes,
  fullAddress,
  isLoading,
  onPress,
}: Props) => (
  <BaseCard image={media?.cover?.V550} imageAlt={name} isLoading={isLoading} onPress={onPress}>
    <BaseCard.Body>
      <BaseCard.Title isLoading={isLoading}>{price?.pretty}</BaseCard.Title>
      <BaseCard.Description isLoading={isLoading}>{name}</BaseCard.Description>
      <BaseCard.IconWithText icon={BuildingOutline} text={typeText} numberOfLines={1} />
      <BaseCard.IconWithText icon={RulerOutline} text={sizes} numberOfLines={1} />
      <BaseCard.IconWithText icon={PinLocationOutline} text={fullAddress} numberOfLines={1} />
    </BaseCard.Body>
  </BaseCard>
);
