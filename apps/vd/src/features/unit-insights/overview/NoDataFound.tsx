import { Button } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { ReceiptTicketOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { StyleSheet, View } from 'react-native';

interface Props {
  messageId: string;
  /** Where there may be something after all. */
  onTryAgain?: () => void;
}

/** Says on a card why it holds nothing. */
export function NoDataFound({ messageId, onTryAgain }: Props) {
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  return (
    <View style={[styles.block, { gap: spacing('x2') }]}>
      <Icon icon={ReceiptTicketOutline} width={spacing('x6')} height={spacing('x6')} />
      <Text typography="body/xs" style={styles.text}>
        {formatMessage({ id: messageId })}
      </Text>
      {onTryAgain && (
        <Button type="secondary" onPress={onTryAgain}>
          <Button.Text>{formatMessage({ id: 'netinfo.btn.try.again' })}</Button.Text>
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
});
