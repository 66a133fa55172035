export { Amenities, type AmenitiesProps } from './header/Amenities';
export { Dot } from './header/Dot';
export { ListCardHeader, type ListCardHeaderProps } from './header/ListCardHeader';
export { ListingCard, type ListingCardProps } from './ListingCard';
export { ListingCardsProvider, type ListingCardsProviderProps } from './ListingCardsProvider';
