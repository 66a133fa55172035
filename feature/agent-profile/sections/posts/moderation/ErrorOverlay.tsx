import { Icon } from '@tessel/icon';
import { ErrorWarningAlertFill } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';

/** Says over a medium why it cannot be used. */
export const ErrorOverlay = ({ label }: { label: string }) => (
  <View role="alert" style={[styles.overlay, { paddingHorizontal: useTessel().spacing('x4') }]}>
    <Icon icon={ErrorWarningAlertFill} width={32} height={32} color="fill/error/primary" />
    <Text typography="body/s" color="text/static/primary" style={styles.label}>
      {label}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  label: { textAlign: 'center' },
});
