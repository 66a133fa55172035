import { AvailabilityStatusSerializer, DateSerializer } from './dateSerializers';
import { FieldSerializer } from './FieldSerializer';
import {
  ExistingPostalCodeSerializer,
  FloorNumberSerializer,
  NewPropertyTypeGroupSerializer,
  PostalCodeSerializer,
  UnitNumberSerializer,
} from './locationSerializers';
import { MediaSerializer } from './MediaSerializer';
import {
  DimensionsSerializer,
  ElectricityOptionSerializer,
  FieldNumericSerializer,
  FloorareaSerializer,
  LandAreaSerializer,
  NumberSerializer,
  ThaiFloorareaSerializer,
  ThaiLandAreaSerializer,
} from './numberSerializers';
import {
  BumiLotOptionSerializer,
  FloorLoadingOptionSerializer,
  HighCeilingOptionSerializer,
  LeaseTermSerializer,
  LiveTourOptionSerializer,
  TenureCodeSerializer,
  UnitFeaturesSerializer,
  UnitTypeSerializer,
  UnspecifiedFieldSerializer,
} from './optionSerializers';
import {
  ListingTypeSerializer,
  ListingTypeTHSerializer,
  PriceSerializer,
  PriceTypeSerializer,
} from './priceSerializers';
import type { Serializer } from './Serializer';
import {
  DescriptionIdSerializer,
  HeadlineSerializer,
  LocalizedTextSerializer,
} from './textSerializers';

/** By the names that the rules give them. */
const serializers: Partial<Record<string, typeof FieldSerializer>> = {
  availability: AvailabilityStatusSerializer,
  bumiLot: BumiLotOptionSerializer,
  date: DateSerializer,
  description: DescriptionIdSerializer,
  dimensions: DimensionsSerializer,
  zeroOrMore: ElectricityOptionSerializer,
  existingPostalCode: ExistingPostalCodeSerializer,
  field: FieldSerializer,
  floorArea: FloorareaSerializer,
  floorLoading: FloorLoadingOptionSerializer,
  floorNumber: FloorNumberSerializer,
  headline: HeadlineSerializer,
  highCeiling: HighCeilingOptionSerializer,
  landArea: LandAreaSerializer,
  leaseTerm: LeaseTermSerializer,
  listingType: ListingTypeSerializer,
  liveTour: LiveTourOptionSerializer,
  localizedText: LocalizedTextSerializer,
  media: MediaSerializer,
  number: NumberSerializer,
  numeric: FieldNumericSerializer,
  postalCode: PostalCodeSerializer,
  price: PriceSerializer,
  priceType: PriceTypeSerializer,
  propertyTypeGroup: NewPropertyTypeGroupSerializer,
  tenure: TenureCodeSerializer,
  thaiFloorArea: ThaiFloorareaSerializer,
  thaiLandArea: ThaiLandAreaSerializer,
  thaiListingType: ListingTypeTHSerializer,
  unitFeatures: UnitFeaturesSerializer,
  unitNumber: UnitNumberSerializer,
  unitType: UnitTypeSerializer,
  unspecified: UnspecifiedFieldSerializer,
};

/** What carries the value of a field, if anything does. */
export function createSerializer(entry?: { name: string; field?: string }): Serializer | undefined {
  const Named = entry && serializers[entry.name];
  return Named && new Named(entry.name, entry.field);
}
