import { Modal } from '@platform/modal';
import { pauseForClosing } from '@platform/presses/pauseForClosing';
import { useTessel } from '@tessel/theme';
import { type PropsWithChildren, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props extends PropsWithChildren {
  visible: boolean;
  /** The phone's own way back. */
  onBack: () => void;
}

/** A page that slides in over the screen. */
export function FullScreenModal({ visible, onBack, children }: Props) {
  const { color } = useTessel();
  const { top } = useSafeAreaInsets();
  useLayoutEffect(() => (visible ? pauseForClosing : undefined), [visible]);
  return (
    <Modal visible={visible} animationType="slide" statusBarTranslucent onRequestClose={onBack}>
      <View
        style={[styles.page, { paddingTop: top, backgroundColor: color('fill/neutral/secondary') }]}
      >
        {children}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
