import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { Colors, useTheme } from '@vd/shell/theme';
import { View } from 'react-native';

export interface CreditStatusChipProps {
  expiring: boolean;
  low: boolean;
}

/** Warns of credits that run out. Those that expire come first. */
export function CreditStatusChip({ expiring, low }: CreditStatusChipProps) {
  const { formatMessage } = useLocalize();
  const { creditStatusChip } = useTheme();
  if (!expiring && !low) return null;

  const id = expiring ? 'balance_credits_info.expiring_tag' : 'balance_credits_info.low_tag';
  const backgroundColor = expiring ? Colors.orange : Colors.cinnabar;
  return (
    <View style={[creditStatusChip.container, { backgroundColor }]}>
      <Text type={Text.types.BodyRegular3} style={creditStatusChip.text}>
        {formatMessage({ id })}
      </Text>
    </View>
  );
}
