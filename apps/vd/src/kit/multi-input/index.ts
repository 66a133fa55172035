export { MultiInputWithModal, type MultiInputWithModalProps } from './MultiInputWithModal';
export type { RangeModel } from './RangeModel';
