import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import { CustomDot } from './CustomDot';
import { useCardStyles } from './styles';

const icons = { Bedroom: IconDeskora.icons.Bed, Bathroom: IconDeskora.icons.Bathroom };

export interface AmenitiesProps {
  count?: number;
  amenityType: keyof typeof icons;
  showDotLeft?: boolean;
}

/** How many rooms of a kind there are, as a part of a line of text. Nothing when there are none. */
export function Amenities({ count, amenityType, showDotLeft = true }: AmenitiesProps) {
  const { listingCard } = useCardStyles();
  if (!count) return null;
  return (
    <>
      {showDotLeft && <CustomDot />}
      <Text type={Text.types.BodyRegular3} style={listingCard.amenityCount}>{`${count} `}</Text>
      <IconDeskora name={icons[amenityType]} style={listingCard.amenityIcon} />
    </>
  );
}
