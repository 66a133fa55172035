import { Tip } from '@tessel/tip';
import { useStore } from '@vd/domain/useStore';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

const welcome = 'Welcome to Notification Centre! Get important updates & recommended actions here';

/** Points once at the bell, right below its line in the header. */
export function NotificationCenterTooltip({ onClose }: { onClose: () => void }) {
  const { appState } = useStore();
  const [isDismissed, setDismissed] = useState(appState.hasNotificationCenterOnboardingShown);
  const [height, setHeight] = useState(105);
  if (isDismissed) return null;

  const close = () => {
    appState.hasNotificationCenterOnboardingShown = true;
    setDismissed(true);
    onClose();
  };
  return (
    <>
      {/* What the agent can spend is not covered. */}
      <View style={{ height: height - overlap }} />
      <View style={styles.band}>
        <Tip
          pointer="up"
          pointerStyle={styles.pointer}
          bubbleStyle={styles.bubble}
          text={welcome}
          onClose={close}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          style={styles.tooltip}
        />
      </View>
    </>
  );
}

/** Over the line with the bell. */
const overlap = 18;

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
  pointer: { alignSelf: 'flex-end', marginRight: 35 },
  bubble: { maxWidth: 300, borderRadius: 16 },
});
