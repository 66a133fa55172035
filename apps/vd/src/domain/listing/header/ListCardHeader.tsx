import { spaceCurrency } from '@core/i18n/format';
import { getListingName } from '@core/services/getListingName';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { Text } from '@vd/kit/text/Text';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import type { CardListing } from '../facts/CardListing';
import { getListingAreaSize } from '../facts/getListingAreaSize';
import { Amenities } from './Amenities';
import { CustomDot } from './CustomDot';
import { ListingFacts } from './ListingFacts';
import { useCardStyles } from './styles';

export interface ListCardHeaderProps {
  item: CardListing;
  title: string;
  /** Shown behind the price when it is given. */
  listingId?: number;
  isDisabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  descriptionTextStyle?: StyleProp<TextStyle>;
}

/** The amount of "S$ 4,800 / month", never broken, and its period, which a small phone has room for only in small. */
const partsOf = (price: string) => {
  const [amount = '', ...periods] = price.split(' / ');
  return [spaceCurrency(amount), periods.map((period) => ` /\u00a0${period}`).join('')];
};

/** What a listing is: its price, where it is, and how large. */
export function ListCardHeader({
  item,
  title,
  listingId,
  isDisabled,
  containerStyle,
  descriptionTextStyle,
}: ListCardHeaderProps) {
  const { listingCard: styles } = useCardStyles();
  const { formatMessage } = useLocalize();
  const { price, typeText, location, property, sizes } = item;
  const address = location?.fullAddress;
  const [amount, period] = partsOf(price?.pretty ?? '');
  const disabled = isDisabled && styles.disabledText;

  return (
    <View style={[styles.detailContainer, containerStyle]}>
      <Text
        id="listing-card-listing_type-price-text"
        type={Text.types.BodyRegular3}
        numberOfLines={2}
        style={[styles.subDescription, disabled]}
      >
        {typeText}
        {price?.pretty && (
          <>
            <Text style={[styles.price, disabled]}>{` ${amount}`}</Text>
            {period}
          </>
        )}
        {listingId !== undefined && (
          <Text id="listing-card-listing-id" type={Text.types.BodyRegular3}>
            <CustomDot />
            {formatMessage({ id: 'lead.details.listing.id' }, { listingId })}
          </Text>
        )}
      </Text>
      <Text id="listing-card-title" numberOfLines={1} style={[styles.title, disabled]}>
        {getListingName(title, property)}
      </Text>
      <ListingFacts
        propertyType={property?.typeText}
        rooms={<Amenities amenityType="Bedroom" count={sizes?.bedrooms?.value} />}
        area={getListingAreaSize(item)}
        textStyle={[descriptionTextStyle, disabled]}
      />
      {!!address && !title.startsWith(address) && (
        <Text
          type={Text.types.BodyRegular3}
          numberOfLines={1}
          style={[styles.description, disabled]}
        >
          {address}
        </Text>
      )}
    </View>
  );
}
