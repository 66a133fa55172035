import { CheckOutline } from '@tessel/icons';
import { BottomShelf } from '@vd/kit/BottomShelf';

export const One = () => <BottomShelf primaryLabel="Apply" />;
export const Two = () => (
  <BottomShelf primaryLabel="Apply" primaryIcon={CheckOutline} secondaryLabel="Clear all" />
);
export const Busy = () => (
  <BottomShelf primaryLabel="Apply" isPrimaryLoading secondaryLabel="Clear" isSecondaryDisabled />
);
