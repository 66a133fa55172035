export { ListItem, type ListItemProps, type MultiselectItem } from './ListItem';
export {
  DEFAULT_SELECT_ALL_CODE,
  keyExtractor,
  MultiselectList,
  type MultiselectListProps,
  onScrollBeginDrag,
} from './MultiselectList';
