import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';

/** By itself a sheet is a slider, "Bottom Sheet", around all that stands in it. */
export const unnamed = {
  accessible: false,
  accessibilityRole: 'none',
  accessibilityLabel: '',
} as const;

/** Dims what lies behind a sheet. A press on it closes the sheet. */
export const renderBackdrop =
  (opacity = 0.6) =>
  (backdrop: BottomSheetBackdropProps) => (
    <BottomSheetBackdrop
      {...backdrop}
      {...unnamed}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      pressBehavior="close"
      opacity={opacity}
    />
  );
