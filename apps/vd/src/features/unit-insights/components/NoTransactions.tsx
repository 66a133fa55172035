import { Icon } from '@tessel/icon';
import { ReceiptTicketOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { Platform } from '@vd/base/theme/Platform';
import { StyleSheet, View } from 'react-native';

/** Fills the place of transactions with the reason why there are none. */
export const NoTransactions = ({ children }: { children: string }) => (
  <View style={[styles.block, { gap: useTessel().spacing('x1') }]}>
    <Icon icon={ReceiptTicketOutline} width={32} height={32} color="icon/active/secondary" />
    <Text typography="body/xs" color="text/inactive/primary" style={styles.text}>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  block: {
    flexShrink: 1,
    height: Platform.baseScreenHeight,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { textAlign: 'center' },
});
