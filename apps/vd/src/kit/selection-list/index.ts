export type { OptionData } from './OptionList';
export {
  addDefaultValue,
  DEFAULT_PARENT_CODE,
  extractOptionData,
  type Option,
  processRangeValue,
} from './options';
export { removeDot } from './removeDot';
export {
  SelectionListModal,
  // The same sheet, as the fields of a range know it.
  SelectionListModal as MultiInputBottomSheet,
  type SelectionListModalProps,
} from './SelectionListModal';
