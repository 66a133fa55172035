import { Text } from '@vd/kit/text/Text';
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { CustomDot } from './CustomDot';
import { useCardStyles } from './styles';

interface Props {
  propertyType?: string;
  /** With the dot that parts them from the type. */
  rooms?: ReactNode;
  area: string;
  textStyle?: StyleProp<TextStyle>;
}

/** "Apartment • 3 • 1,408 sqft". On a tight line the words give way, never the numbers. */
export function ListingFacts({ propertyType, rooms, area, textStyle }: Props) {
  const { listingCard: styles } = useCardStyles();
  return (
    <View style={styles.size}>
      <Text
        type={Text.types.BodyRegular3}
        numberOfLines={1}
        style={[styles.description, styles.propertyType, textStyle]}
      >
        {propertyType}
      </Text>
      <Text
        id="listing-card-size-unit-info-text"
        type={Text.types.BodyRegular3}
        numberOfLines={1}
        style={[styles.description, styles.numbers, textStyle]}
      >
        {rooms}
        {!!area && <CustomDot />}
        {area}
      </Text>
    </View>
  );
}
