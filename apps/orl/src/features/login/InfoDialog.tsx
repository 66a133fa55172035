import { useTestUtils } from '@orl/base/test-ids/useTestUtils';
import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Button } from '@orl/kit/Button';
import { OverlayModal } from '@tessel/popover/OverlayModal';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props extends PropsWithChildren {
  /** What it is about. */
  'aria-label': string;
  isVisible: boolean;
  onClose: () => void;
  testId?: string;
}

/** Something to read, over a dimmed screen. */
export const InfoDialog = ({ isVisible, onClose, testId = '', children, ...modal }: Props) => (
  <OverlayModal
    {...modal}
    visible={isVisible}
    onRequestClose={onClose}
    backdropStyle={styles.backdrop}
  >
    <View style={styles.place}>
      <View style={styles.card}>
        {children}
        <Button.Contained
          title={t('ok')}
          onPress={onClose}
          {...useTestUtils().injectTestId(testId)}
        />
      </View>
    </View>
  </OverlayModal>
);

const styles = StyleSheet.create({
  backdrop: { backgroundColor: Colors.statusBarOverlay },
  place: { flex: 1, justifyContent: 'center', padding: 24, pointerEvents: 'box-none' },
  card: { gap: 24, padding: 24, borderRadius: 16, backgroundColor: Colors.white },
});
