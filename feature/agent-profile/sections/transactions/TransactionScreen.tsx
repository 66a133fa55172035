import { type RouteProp, useRoute } from '@react-navigation/native';
import { PinLocationOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { EditScreenWrapper } from '../../kit/edit-screen/EditScreenWrapper';
import { IconLabelList } from '../../kit/multi-select/IconLabelList';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { agentTransactionTypeAtom } from './transactionAtoms';
import { propertyTypes, TRANSACTION_KEYS } from './transactionKinds';

export function TransactionScreen() {
  const { label } = useRoute<RouteProp<{ transactions?: { label?: string } }>>().params ?? {};
  return (
    <EditScreenWrapper header={{ title: label }} theme="light" style={styles.body}>
      <TransactionLocations label={label} />
    </EditScreenWrapper>
  );
}

// The list has margins of its own.
const styles = StyleSheet.create({ body: { padding: 0 } });

/** Where the transactions of one kind were, which is known by its translated name. */
function TransactionLocations({ label }: { label?: string }) {
  const gap = useTessel().spacing('x4');
  const translate = useAgentsTranslation();
  const history = useAtomValue(agentTransactionTypeAtom);
  const kind = TRANSACTION_KEYS.find((one) => translate(one.label) === label);
  const transactions = kind && history?.[kind.key];
  if (!transactions) return null;

  return (
    <View style={{ padding: gap, gap }}>
      {propertyTypes.map(({ key, title }) => {
        const locations = transactions[key]?.locations ?? [];
        return (
          locations.length > 0 && (
            <View key={key} style={{ gap }}>
              <Text typography="label/s">{translate(title)}</Text>
              <IconLabelList
                items={locations.map((name) => ({ label: name, icon: PinLocationOutline }))}
              />
            </View>
          )
        );
      })}
    </View>
  );
}
