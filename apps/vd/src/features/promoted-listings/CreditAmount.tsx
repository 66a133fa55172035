import { formatCredits } from '@vd/domain/campaigns/campaignPrices';
import { ACoin } from '@vd/kit/artwork/coins/ACoin';
import { CrestCreditIcon } from '@vd/kit/artwork/coins/CrestCreditIcon';
import type { TextProps } from '@vd/kit/text/Text';
import { Text } from '@vd/kit/text/Text';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useIsPaidByAdCredits } from './useIsPaidByAdCredits';

interface Props extends Omit<TextProps, 'children'> {
  amount: number;
  /** Of the coin. */
  size?: number;
}

/** An amount of the credits that pay for campaigns, with their coin. */
export const CreditAmount = observer(
  ({ amount, size = 18, type = Text.types.BodyBold2, ...text }: Props) => {
    const isPaidByAdCredits = useIsPaidByAdCredits();
    const Coin = isPaidByAdCredits ? ACoin : CrestCreditIcon;
    return (
      <View style={styles.row}>
        <Coin width={size} height={size} viewBox="0 0 24 24" />
        <Text type={type} {...text}>
          {formatCredits(isPaidByAdCredits, amount)}
        </Text>
      </View>
    );
  },
);
CreditAmount.displayName = 'CreditAmount';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
