import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';

/** Dims what lies behind a sheet. A press on it closes the sheet. */
export const renderBackdrop =
  (opacity = 0.6) =>
  (backdrop: BottomSheetBackdropProps) => (
    <BottomSheetBackdrop
      {...backdrop}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      pressBehavior="close"
      opacity={opacity}
    />
  );
