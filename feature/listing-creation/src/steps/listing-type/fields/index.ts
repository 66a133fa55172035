export { Auction } from './Auction';
export { Availability } from './Availability';
export { ContactInformation } from './ContactInformation';
export {
  CategoryType,
  Cobroke,
  LeaseTerm,
  ListingTypeGroup,
  ReferenceNumber,
  RentalType,
} from './typeFields';
