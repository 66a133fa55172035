import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { OverlayModal } from '@tessel/popover/OverlayModal';
import { ActionTip } from '@tessel/tip/ActionTip';
import { useEffect, useEffectEvent, useState } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface Props {
  isVisible: boolean;
  /** Called with false once it is known that the agent has seen the tip before. */
  setVisibility: (isVisible: boolean) => void;
  title: string;
  description: string;
  actionTitle?: string;
  handleActionPress?: () => void;
  handleDismissAction: () => void;
  /** Where the bubble stands in the window. */
  containerStyle?: StyleProp<ViewStyle>;
  arrowType?: 'top' | 'bottom';
  arrowPosition?: { left?: DimensionValue; right?: DimensionValue };
  /** Under this key stands false once the tip was seen. Without one it shows whenever it is visible. */
  asyncStorageKey?: string;
}

/** Introduces a control: it points at it from above or below. */
export function IntroTooltipModal({
  isVisible,
  setVisibility,
  title,
  description,
  actionTitle,
  handleActionPress,
  handleDismissAction,
  containerStyle,
  arrowType = 'bottom',
  arrowPosition,
  asyncStorageKey,
}: Props) {
  const [isDue, setDue] = useState(!asyncStorageKey);

  const begin = useEffectEvent((seen: unknown) => {
    if (seen === false) setVisibility(false);
    else setDue(true);
  });
  useEffect(() => {
    if (asyncStorageKey) StringifyAsyncStorage.getItem(asyncStorageKey).then(begin, () => {});
  }, [asyncStorageKey]);

  function leave(action?: () => void) {
    if (asyncStorageKey) {
      StringifyAsyncStorage.setItem(asyncStorageKey, false).catch(() => {});
      setDue(false);
    }
    action?.();
  }
  const { left, right } = arrowPosition ?? {};
  const dismiss = () => leave(handleDismissAction);

  return (
    <OverlayModal
      aria-label={title}
      visible={isVisible && isDue}
      onRequestClose={dismiss}
      onDismissable={dismiss}
    >
      <ActionTip
        title={title}
        text={description}
        action={actionTitle}
        onAction={() => leave(handleActionPress)}
        onClose={dismiss}
        pointer={arrowType === 'top' ? 'up' : 'down'}
        pointerStyle={[
          styles.arrow,
          left !== undefined && { alignSelf: 'flex-start', marginLeft: left },
          right !== undefined && { alignSelf: 'flex-end', marginRight: right },
        ]}
        style={[styles.tip, containerStyle]}
      />
    </OverlayModal>
  );
}

const styles = StyleSheet.create({
  tip: { position: 'absolute', width: 304 },
  // Its place is told for an arrow of this width.
  arrow: { width: 32, alignItems: 'center' },
});
