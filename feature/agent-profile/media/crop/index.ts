export { CropImageScreen } from './CropImageScreen';
export { type CropResult, cropCompleteCallbackAtom } from './cropCompleteCallbackAtom';
