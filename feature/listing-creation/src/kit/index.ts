export { BoldParsedText } from './BoldParsedText';
export { BottomShelf, type BottomShelfProps } from './BottomShelf';
export { Image, type ImageProps } from './Image';
export { listingCreationImages } from './listingCreationImages';
export { SheetPicker, type SheetPickerProps } from './SheetPicker';
export { TesselCompactModal, type TesselCompactModalProps } from './TesselCompactModal';
export { TesselCustomModal } from './TesselCustomModal';
