export { ListCardHeader, type ListCardHeaderProps } from './header/ListCardHeader';
export { ListingCard, type ListingCardProps } from './ListingCard';
export { ListingCardsProvider, type ListingCardsProviderProps } from './ListingCardsProvider';
