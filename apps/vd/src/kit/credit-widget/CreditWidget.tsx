import { ACoin } from '@vd/artwork/coins/ACoin';
import { CrestCreditIcon } from '@vd/artwork/coins/CrestCreditIcon';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { useTheme } from '@vd/shell/theme';
import type { Wallet } from '@vd/state/account/wallets';
import { Fragment } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CreditStatusChip } from './CreditStatusChip';
import { createCreditWidgetConfig } from './createCreditWidgetConfig';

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
            <Text type={Text.types.H1} numberOfLines={1}>
              {formatter(amount)}
            </Text>
            <CreditStatusChip {...status} />
          </View>
        </Fragment>
      ))}
    </View>
  );
}
