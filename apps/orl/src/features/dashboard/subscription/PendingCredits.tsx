import { NumberFormatter } from '@orl/base/helpers/NumberFormatter';
import { t } from '@orl/base/texts/t';
import { Tones } from '@orl/base/theme/Tones';
import { Text } from '@orl/kit/Text';
import type { TextStyle } from 'react-native';

interface Props {
  /** Credits that planned renewals of listings will take. */
  count: number;
  countStyle: TextStyle;
  textStyle: TextStyle;
}

/** Explains the asterisk at the ad credits. */
export const PendingCredits = ({ count, countStyle, textStyle }: Props) => (
  <Text style={[textStyle, { color: Tones.ink }]}>
    <Text style={countStyle}>{`* ${NumberFormatter.numberWithCommas(count)} `}</Text>
    {t(count === 1 ? 'pending_readvertise_credit' : 'pending_readvertise_credits')}
  </Text>
);
