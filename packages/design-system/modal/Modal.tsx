import { Modal as PlatformModal, useDialogTitle } from '@platform/modal';
import { usePressPause } from '@platform/presses/usePressPause';
import { Icon } from '@tessel/icon';
import type { TesselIcon } from '@tessel/icons';
import { CrossedSmallDeleteRemoveOutline } from '@tessel/icons/firstIcons';
import { useLabels } from '@tessel/labels';
import { Text, type TextProps } from '@tessel/text';
import { useTessel, withStaticProperties } from '@tessel/theme';
import {
  type ModalProps as PlatformModalProps,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ModalBody, ModalCard, ModalHeader } from './ModalCard';

export type ModalProps = PlatformModalProps & {
  isVisible?: boolean;
  position?: 'top' | 'bottom' | 'center';
  hasMask?: boolean;
  /** Off: the card alone, drawn in place. */
  useModal?: boolean;
  /** For what places the card on the screen. */
  contentStyle?: StyleProp<ViewStyle>;
};

const places = {
  top: 'flex-start',
  bottom: 'flex-end',
  center: 'center',
} as const;

function Root({
  isVisible = false,
  position = 'bottom',
  onDismiss,
  hasMask = true,
  useModal = true,
  pointerEvents = 'box-none',
  style,
  contentStyle,
  testID = 'tessel-modal',
  children,
  ...modal
}: ModalProps) {
  const { spacing } = useTessel();
  const { dismiss } = useLabels();
  const { top, bottom } = useSafeAreaInsets();
  usePressPause(useModal && (modal.visible ?? isVisible));
  if (!useModal) return <ModalCard style={style}>{children}</ModalCard>;

  return (
    <PlatformModal
      visible={isVisible}
      animationType="fade"
      transparent
      statusBarTranslucent
      // An iPhone also tells of a modal whose owner has hidden it, and may have opened the next one.
      onDismiss={() => isVisible && onDismiss?.()}
      onRequestClose={onDismiss}
      testID={testID}
      {...modal}
    >
      <View style={[styles.layer, { pointerEvents }, style]}>
        {hasMask && !onDismiss && <View style={[styles.layer, styles.mask]} />}
        {hasMask && onDismiss && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={dismiss}
            onPress={onDismiss}
            style={[styles.layer, styles.mask]}
          />
        )}
        <View
          style={[
            styles.layer,
            styles.place,
            {
              paddingHorizontal: spacing('x3'),
              // The layer lies beneath the bars of the system, too.
              paddingTop: top + spacing('x3'),
              paddingBottom: bottom + spacing('x3'),
              justifyContent: places[position] ?? 'center',
            },
            contentStyle,
          ]}
        >
          <ModalCard>{children}</ModalCard>
        </View>
      </View>
    </PlatformModal>
  );
}
Root.displayName = 'Modal';

const HeaderTitle = ({ style, ...text }: TextProps) => (
  <Text
    typography="label/l"
    color="text/active/tertiary"
    {...useDialogTitle()}
    {...text}
    style={[styles.title, style]}
  />
);
HeaderTitle.displayName = 'Modal.Header.Title';

const HeaderButton = ({
  icon = CrossedSmallDeleteRemoveOutline,
  ...pressable
}: Omit<PressableProps, 'children'> & { icon?: TesselIcon }) => (
  <Pressable accessibilityRole="button" aria-label={useLabels().close} hitSlop={24} {...pressable}>
    <Icon icon={icon} color="icon/active/tertiary" />
  </Pressable>
);
HeaderButton.displayName = 'Modal.Header.Button';

/** A dialog. Its caller shows and hides it. */
export const Modal = withStaticProperties(Root, {
  Header: withStaticProperties(ModalHeader, { Title: HeaderTitle, Button: HeaderButton }),
  Body: ModalBody,
});

const styles = StyleSheet.create({
  layer: StyleSheet.absoluteFill,
  mask: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  place: { pointerEvents: 'box-none' },
  // One long word, as an email address, breaks before it pushes the button off the card.
  title: { flexShrink: 1, minWidth: 0 },
});
