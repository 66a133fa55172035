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

const welcome = 'Welcome to Notification Centre! Get important updates & recommended actions here';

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
        <PointerIndicator style={styles.pointer} />
        <View style={notificationCenterTooltip.bubble}>
          <Text typography="label/xs" color="text/active/tertiary" style={styles.text}>
            {welcome}
          </Text>
          <Touchable
            accessibilityLabel={formatMessage({ id: 'kit.close' })}
            hitSlop={12}
            onPress={close}
          >
            <Icon icon={SvgCancel} width={16} height={16} color="icon/active/tertiary" />
          </Touchable>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 50,
    left: 0,
    right: 0,
    height: 60,
    zIndex: 100,
    elevation: 4,
    pointerEvents: 'box-none',
  },
  tooltip: { position: 'absolute', top: 0, right: 40, maxWidth: '84%' },
  pointer: { alignSelf: 'flex-end', marginRight: 35, marginBottom: -3 },
  text: { width: 250, flexShrink: 1 },
});
