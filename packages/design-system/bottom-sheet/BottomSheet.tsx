import { useDialogTitle } from '@platform/modal';
import { Icon } from '@tessel/icon';
import { CrossedLargeCloseOutline } from '@tessel/icons';
import { useLabels } from '@tessel/labels';
import { Text } from '@tessel/text';
import { shrinking } from '@tessel/text/shrinking';
import { useTessel, withStaticProperties } from '@tessel/theme';
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';
import { BottomSheetLayout } from './BottomSheetLayout';

export type BottomSheetHeaderProps = ViewProps & { title?: string; onPressIcon?: () => void };

function BottomSheetHeader({ title, onPressIcon, style, ...view }: BottomSheetHeaderProps) {
  const { spacing } = useTessel();
  const { close } = useLabels();
  const heading = useDialogTitle();
  return (
    <View {...view} style={[styles.header, { padding: spacing('x4') }, style]}>
      {title && (
        <Text
          {...heading}
          typography="label/m"
          numberOfLines={1}
          testID="header-title-id"
          style={shrinking}
        >
          {title}
        </Text>
      )}
      {onPressIcon && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={close}
          hitSlop={spacing('x12')}
          onPress={onPressIcon}
          testID="header-icon-id"
        >
          <Icon icon={CrossedLargeCloseOutline} width={spacing('x6')} height={spacing('x6')} />
        </Pressable>
      )}
    </View>
  );
}
BottomSheetHeader.displayName = 'BottomSheet.Header';

const BottomSheetBody = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[styles.body, style]} />
);
BottomSheetBody.displayName = 'BottomSheet.Body';

const BottomSheetFooter = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[styles.footer, style]} />
);
BottomSheetFooter.displayName = 'BottomSheet.Footer';

/**
 * A sheet that slides up over the screen. Its caller opens and closes it through its handle, and
 * keeps what must outlast a closing: the phones' modal layers hold nothing that is not shown.
 */
export const BottomSheet = withStaticProperties(BottomSheetLayout, {
  Header: BottomSheetHeader,
  Body: BottomSheetBody,
  Footer: BottomSheetFooter,
});

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  body: { flex: 1 },
  footer: { justifyContent: 'center' },
});
