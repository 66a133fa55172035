import { formatNumber } from '@core/i18n/format';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { Colors } from '@vd/base/theme/Colors';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { numberWithCommas } from '@vd/base/utilities/numbers';
import { creditText } from '@vd/base/utilities/text/creditText';
import { localeSingularOrMultiple } from '@vd/base/utilities/text/localeSingularOrMultiple';
import type { Wallet } from '@vd/domain/account/wallets';
import { ACoin } from '@vd/kit/artwork/coins/ACoin';
import { CrestCreditIcon } from '@vd/kit/artwork/coins/CrestCreditIcon';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { Fragment } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface CreditWidgetProps {
  id?: string;
  adCreditInfo?: Wallet;
  crestCreditInfo?: Wallet;
  adCreditVisible?: boolean;
  crestCreditVisible?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** What the agent can spend. */
export function CreditWidget({
  id,
  adCreditInfo,
  crestCreditInfo,
  adCreditVisible = true,
  crestCreditVisible = true,
  containerStyle,
}: CreditWidgetProps) {
  const { creditWidget } = useTheme();
  const { formatMessage } = useLocalize();
  const shown = createCreditWidgetConfig(
    adCreditInfo,
    adCreditVisible,
    crestCreditInfo,
    crestCreditVisible,
  ).filter(({ show }) => show);
  if (!shown.length) return null;

  return (
    <View style={[creditWidget.container, containerStyle]} {...injectViewId(id)}>
      {shown.map(({ key, amount, formatter, ...status }, index) => (
        <Fragment key={key}>
          {index > 0 && <View style={creditWidget.separator} />}
          <View style={creditWidget.item}>
            {key === 'ad' ? (
              <ACoin />
            ) : (
              <CrestCreditIcon width={24} height={24} style={creditWidget.icon} />
            )}
            <Text
              role="img"
              aria-label={
                key === 'ad'
                  ? creditText(amount, formatMessage)
                  : formatMessage(
                      { id: localeSingularOrMultiple('apexa_agent.crest_credits', amount) },
                      { amount: formatter(amount) },
                    )
              }
              type={Text.types.H1}
              numberOfLines={1}
            >
              {formatter(amount)}
            </Text>
            <CreditStatusChip {...status} />
          </View>
        </Fragment>
      ))}
    </View>
  );
}

export const formatCrestCredits = (amount: number) => numberWithCommas(amount.toFixed(2));

const entry = <Key extends string>(
  key: Key,
  formatter: (amount: number) => string,
  wallet: Wallet | undefined,
  isVisible: boolean,
) => ({
  key,
  amount: wallet?.amount || 0,
  expiring: !!wallet?.isExpiring,
  low: !!wallet?.isLowCredits,
  show: !!wallet && isVisible,
  formatter,
});

/** What the widget shows of each kind of credits. */
const createCreditWidgetConfig = (
  adCredits: Wallet | undefined,
  adCreditVisible: boolean,
  crestCredits: Wallet | undefined,
  crestCreditVisible: boolean,
) => [
  entry('ad', formatNumber, adCredits, adCreditVisible),
  entry('crest', formatCrestCredits, crestCredits, crestCreditVisible),
];

interface CreditStatusChipProps {
  expiring: boolean;
  low: boolean;
}

/** Warns of credits that run out. Those that expire come first. */
function CreditStatusChip({ expiring, low }: CreditStatusChipProps) {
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
