import { StringifyAsyncStorage } from '@orl/base/application/StringifyAsyncStorage';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { Button } from '@orl/kit/Button';
import { Text } from '@orl/kit/Text';
import { OverlayModal } from '@tessel/popover/OverlayModal';
import { useEffect, useEffectEvent, useState } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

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
  const dismiss = () => leave(handleDismissAction);

  return (
    <OverlayModal
      aria-label={title}
      visible={isVisible && isDue}
      onRequestClose={dismiss}
      onDismissable={dismiss}
    >
      <View style={[styles.bubble, containerStyle]}>
        <View style={[styles.arrow, styles[arrowType], arrowPosition]} />
        <View style={styles.head}>
          <Text style={styles.title}>{title}</Text>
          <Button
            iconStart="close"
            hitSlop={12}
            onPress={dismiss}
            style={styles.close}
            iconStyle={styles.icon}
          />
        </View>
        <Text style={styles.description}>{description}</Text>
        {actionTitle && (
          <Button.Outlined
            title={actionTitle}
            onPress={() => leave(handleActionPress)}
            style={styles.action}
            textStyle={styles.actionText}
          />
        )}
      </View>
    </OverlayModal>
  );
}

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    width: 304,
    padding: 16,
    gap: 8,
    borderRadius: 12,
    backgroundColor: Tones.surface,
  },
  arrow: {
    position: 'absolute',
    width: 16,
    height: 16,
    backgroundColor: Tones.surface,
    transform: [{ rotate: '45deg' }],
  },
  top: { top: -6 },
  bottom: { bottom: -6 },
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { ...Fonts.weight700_16, color: Colors.white, flex: 1 },
  close: { minHeight: 24 },
  icon: { fontSize: 20, color: Colors.white },
  description: { ...Fonts.weight300_14, color: Colors.white },
  action: { alignSelf: 'flex-start', minHeight: 40, borderColor: Colors.white },
  actionText: { ...Fonts.weight500_14, color: Colors.white },
});
