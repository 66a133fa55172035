import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { creditText } from '@vd/base/utilities/text/creditText';
import { useStore } from '@vd/domain/useStore';
import { Text } from '@vd/kit/text/Text';
import type { ReactNode } from 'react';
import { useConfirmation } from './useConfirmation';

interface Repost {
  credits: number;
  onConfirm: () => void;
  onCancel?: () => void;
  /** Stands above the description. */
  extraData?: ReactNode;
}

const usual = {
  title: 'ad_product.confirm_repost',
  description: 'ad_product.repost_description',
  balance: 'ad_product.repost_sub_description',
};

const paidInThailand = {
  title: 'ad_product.confirm_paid_repost',
  description: 'ad_product.paid_repost_description',
  balance: 'ad_product.paid_repost_sub_description',
};

const freeInThailand = { ...usual, balance: '' };

function textsFor(credits: number) {
  if (Config.COUNTRY !== Countries.Th) return usual;
  return credits > 0 ? paidInThailand : freeInThailand;
}

export function useRepostListingConfirmationAlert() {
  const confirm = useConfirmation();
  const { balanceCredit } = useStore();
  const { formatMessage } = useLocalize();
  const text = (id: string, amount: number) =>
    formatMessage({ id }, { amount: creditText(amount, formatMessage) });
  return {
    show({ credits, extraData, onConfirm, onCancel }: Repost) {
      const texts = textsFor(credits);
      const balance = balanceCredit.fetchInfo.error ? 0 : balanceCredit.data;
      confirm({
        title: formatMessage({ id: texts.title }),
        description: () => (
          <>
            {extraData}
            <Text type="paraRegular1">{text(texts.description, credits)}</Text>
          </>
        ),
        subDescription: texts.balance && balance ? text(texts.balance, balance) : '',
        onConfirm,
        onCancel,
      });
    },
  };
}
