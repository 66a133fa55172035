export { InputAccessoryView } from './InputAccessoryView';
export { type InputAccessoryViewProps, RightAccessoryType } from './InputAccessoryViewProps';
