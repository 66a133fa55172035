import { Icon } from '@tessel/icon';
import { ReceiptTicketOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet, View } from 'react-native';

/** Says on a card why it holds nothing. */
export function NoDataFound({ messageId }: { messageId: string }) {
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  return (
    <View style={[styles.block, { gap: spacing('x2') }]}>
      <Icon icon={ReceiptTicketOutline} width={spacing('x6')} height={spacing('x6')} />
      <Text typography="body/xs" style={styles.text}>
        {formatMessage({ id: messageId })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
});
