import { BottomShelf, type BottomShelfProps } from '@vd/kit/bottom-shelf';

export const TesselCompactModalFooter = (shelf: BottomShelfProps) => <BottomShelf {...shelf} />;
TesselCompactModalFooter.displayName = 'TesselCompactModal.Footer';
