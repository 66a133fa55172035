import { useLocalize } from '@vd/base/locale/useLocalize';
import { useAdProductStyles } from '@vd/domain/listing/products/styles';
import noListingImage from '@vd/kit/artwork/packed/noListingImage.svg';
import { Image } from '@vd/kit/Image';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { RepostEntry } from './RepostEntry';

const separator = '  •  ';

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
        <View style={styles.info}>
          <Text type={Text.types.BodyRegular3} numberOfLines={1} style={styles.propertyType}>
            {propertyType}
          </Text>
          <Text type={Text.types.BodyRegular3}>
            {separator}
            {bedroom !== undefined && (
              <>
                {room ? formatMessage({ id: room }) : `${bedroom} `}
                {!room && <IconDeskora name={IconDeskora.icons.Bed} style={styles.bedIcon} />}
                {separator}
              </>
            )}
            {area}
          </Text>
        </View>
      </View>
      {children}
    </View>
  );
}
