export { HorizontalListItem, type HorizontalListItemProps } from './HorizontalListItem';
