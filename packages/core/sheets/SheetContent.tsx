import { BottomSheetView, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { type FocusEvent, StyleSheet, useWindowDimensions, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** What a sheet shows, at most up to the status bar. */
export function SheetContent({ style, children, ...view }: ViewProps) {
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const { animatedKeyboardState } = useBottomSheetInternal();

  // By itself the sheet makes room for the keyboard only when the field is one of the library's.
  const setField = (target?: number) =>
    animatedKeyboardState.set((state) => ({ ...state, target }));

  return (
    <BottomSheetView
      {...view}
      onFocus={({ nativeEvent }: FocusEvent) => setField(nativeEvent.target)}
      onBlur={() => setField()}
      style={StyleSheet.flatten([{ maxHeight: height - top }, style])}
    >
      {children}
    </BottomSheetView>
  );
}
