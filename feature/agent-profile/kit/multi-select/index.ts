export { CheckBoxListItemWrapper } from './CheckBoxListItemWrapper';
export { CheckboxItem } from './CheckboxItem';
export { type IconLabelItem, IconLabelList } from './IconLabelList';
export { ListItem } from './ListItem';
export type { MultiSelectItem } from './MultiSelectItem';
export { RadioItem } from './RadioItem';
export { SearchableMultiSelect } from './SearchableMultiSelect';
