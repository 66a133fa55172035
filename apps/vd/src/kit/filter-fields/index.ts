export { ChipRow } from './ChipRow';
export { ExpandableField } from './ExpandableField';
export { FilterNewBadge } from './FilterNewBadge';
