import { Icon } from '@tessel/icon';
import { CheckOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { StyleSheet, View } from 'react-native';

/** The service knows that the agent has contacted the enquirer. */
export function ContactedMark() {
  const { formatMessage } = useLocalize();
  return (
    <View style={styles.row}>
      <Icon icon={CheckOutline} color="icon/success/primary" width={16} height={16} />
      <Text typography="body/xxs" color="text/success/primary">
        {formatMessage({ id: 'lead.contacted' })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
