import { BottomModalWrapper, SheetScrollView } from '@core/sheets';
import { BottomSheet as TesselSheet } from '@tessel/bottom-sheet';
import { oncePerTheme, useTessel } from '@tessel/theme';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props extends PropsWithChildren {
  isVisible: boolean;
  title: string;
  /** Closes the sheet, and is called again once it has gone. */
  onDismiss: () => void;
  scrollable?: boolean;
  contentTestID?: string;
}

const stylesOf = oncePerTheme(({ color, borderRadius, bottomSheetBorderRadius }) => {
  const radius = borderRadius(bottomSheetBorderRadius());
  return StyleSheet.create({
    sheet: {
      borderTopLeftRadius: radius,
      borderTopRightRadius: radius,
      backgroundColor: color('fill/neutral/secondary'),
    },
  });
});

/** A sheet over the report. */
export function BottomSheet({
  isVisible,
  title,
  onDismiss,
  scrollable,
  contentTestID,
  children,
}: Props) {
  const styles = stylesOf(useTessel());
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomModalWrapper
      isVisible={isVisible}
      onDismiss={onDismiss}
      testID={contentTestID}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      contentStyle={[styles.sheet, { paddingBottom: bottom }]}
    >
      <TesselSheet.Header title={title} onPressIcon={onDismiss} />
      {scrollable ? <SheetScrollView>{children}</SheetScrollView> : children}
    </BottomModalWrapper>
  );
}
