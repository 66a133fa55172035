import { useLocalize } from '@vd/base/locale/useLocalize';
import { Amenities } from '@vd/domain/listing/header/Amenities';
import { CustomDot } from '@vd/domain/listing/header/CustomDot';
import { ListingFacts } from '@vd/domain/listing/header/ListingFacts';
import type { RepostEntry } from '@vd/domain/listing/products/RepostEntry';
import { useAdProductStyles } from '@vd/domain/listing/products/styles';
import noListingImage from '@vd/kit/artwork/packed/noListingImage.svg';
import { Image } from '@vd/kit/Image';
import { Text } from '@vd/kit/text/Text';
import type { ReactNode } from 'react';
import { View } from 'react-native';

/** What the special numbers of bedrooms stand for. */
const rooms = new Map([
  [0, 'listings.studio'],
  [-1, 'listings.room'],
]);

interface Props {
  entry: RepostEntry;
  /** Stands at the end of the line. */
  children?: ReactNode;
}

/** A listing on a line: its photo, its title and how large it is. */
export function RepostEntryLine({ entry, children }: Props) {
  const { repostEntry: styles } = useAdProductStyles();
  const { formatMessage } = useLocalize();
  const { title, image, propertyType, bedroom, area } = entry;
  const room = rooms.get(bedroom ?? Number.NaN);
  return (
    <View style={styles.container}>
      <Image source={image || noListingImage} recyclingKey={image || 'none'} style={styles.image} />
      <View style={styles.texts}>
        <Text type={Text.types.BodyBold2} numberOfLines={1}>
          {title}
        </Text>
        <ListingFacts
          propertyType={propertyType}
          rooms={
            room ? (
              <>
                <CustomDot />
                {formatMessage({ id: room })}
              </>
            ) : (
              <Amenities amenityType="Bedroom" count={bedroom} />
            )
          }
          area={area}
        />
      </View>
      {children}
    </View>
  );
}
