import { Icons } from '@vd/base/constants/Icons';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { numberWithCommas } from '@vd/base/utilities/numbers';
import { localeSingularOrMultiple } from '@vd/base/utilities/text/localeSingularOrMultiple';
import { View } from 'react-native';
import { DetailItem } from './DetailItem';

interface DetailsProps {
  /** Both in ad credits; the balance, where it could be read. */
  expectedCredit: number;
  creditBalance?: number;
  /** Until when the agent gets what it costs. */
  endDate?: string;
}

/** What an action costs, and what the agent has. */
export function Details({ expectedCredit, creditBalance, endDate }: DetailsProps) {
  const { formatMessage } = useLocalize();
  const credits = (credit: number) =>
    formatMessage(
      { id: localeSingularOrMultiple('ad_credit', credit) },
      { credit: numberWithCommas(credit) },
    );
  return (
    <View>
      {!!endDate && (
        <DetailItem
          automationId="listing-rank-end-date"
          icon={Icons.Calendar}
          title={formatMessage({ id: 'ad_product.zippon.inactive.end.date.label' })}
          value={endDate}
          showBottomLine
        />
      )}
      <DetailItem
        automationId="listing-rank-credits-needed"
        icon={Icons.DoubleCircle}
        title={formatMessage({ id: 'ad_product.common.inactive.auto.credits.label' })}
        value={credits(expectedCredit)}
        showBottomLine={creditBalance !== undefined}
      />
      {creditBalance !== undefined && (
        <DetailItem
          automationId="listing-rank-balance"
          icon={Icons.Finance}
          title={formatMessage({ id: 'listing-rank-modal-balance' })}
          value={credits(creditBalance)}
        />
      )}
    </View>
  );
}
