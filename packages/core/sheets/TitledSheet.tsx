import { BottomSheet } from '@tessel/bottom-sheet';
import { oncePerTheme, useTessel } from '@tessel/theme';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomModalWrapper } from './BottomModalWrapper';
import { SheetScrollView } from './SheetScrollView';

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

/** A sheet as high as its content, beneath a title and a cross that closes it. */
export function TitledSheet({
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
      <BottomSheet.Header title={title} onPressIcon={onDismiss} />
      {scrollable ? <SheetScrollView>{children}</SheetScrollView> : children}
    </BottomModalWrapper>
  );
}
