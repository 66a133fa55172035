import { PinLocationOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { View } from 'react-native';
import { IconLabelList } from '../../kit/multi-select';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { agentTransactionTypeAtom } from './transactionAtoms';
import { propertyTypes, TRANSACTION_KEYS } from './transactionKinds';

/** Where the transactions of one kind were, which is known by its translated name. */
export function TransactionLocations({ label }: { label?: string }) {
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
