import { Icon } from '@tessel/icon';
import { Text } from '@tessel/text';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useStore } from '@vd/domain/useStore';
import { SvgCancel } from '@vd/kit/artwork/controls/SvgCancel';
import { PointerIndicator } from '@vd/kit/PointerIndicator';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Points once at the bell in the header above it. */
export function NotificationCenterTooltip({ onClose }: { onClose: () => void }) {
  const { appState } = useStore();
  const { notificationCenterTooltip } = useTheme();
  const { formatMessage } = useLocalize();
  const [isDismissed, setDismissed] = useState(appState.hasNotificationCenterOnboardingShown);
  if (isDismissed) return null;

  const close = () => {
    appState.hasNotificationCenterOnboardingShown = true;
    setDismissed(true);
    onClose();
  };
  return (
    <View style={styles.band}>
      <View style={styles.tooltip}>
        <View style={[notificationCenterTooltip.bubble, styles.bubble]}>
          <Text typography="caption/xs" color="text/active/tertiary" style={styles.text}>
            {formatMessage({ id: 'home.notifications_tip' })}
          </Text>
          <Touchable
            accessibilityLabel={formatMessage({ id: 'kit.close' })}
            hitSlop={12}
            onPress={close}
          >
            <Icon icon={SvgCancel} width={16} height={16} color="icon/active/tertiary" />
          </Touchable>
        </View>
        <PointerIndicator direction="right" style={styles.pointer} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Over the greeting, beside the bell.
  band: {
    position: 'absolute',
    top: 4,
    left: 16,
    right: 108,
    zIndex: 100,
    elevation: 4,
    pointerEvents: 'box-none',
  },
  tooltip: { flexDirection: 'row', alignItems: 'center' },
  bubble: { flex: 1 },
  pointer: { marginLeft: -4 },
  text: { flex: 1 },
});
