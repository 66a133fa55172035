import { Icons } from '@vd/base/constants/Icons';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useStore } from '@vd/domain/useStore';
import { MessageBox } from '@vd/kit/MessageBox';
import { observer } from 'mobx-react-lite';
import { useCreditStyles } from './styles';

/** Tells of an order that is being processed or has failed. Only a failure can be put away. */
export const OrderMessage = observer(() => {
  const { paymentNotificationError, paymentNotificationFailure, adCreditOrder, clear } =
    useStore().inAppPurchase;
  const { adCreditsFailed, adCreditsPending } = useCreditStyles();
  const { formatMessage } = useLocalize();
  if (!paymentNotificationError && !paymentNotificationFailure) return null;

  const look = paymentNotificationError ? adCreditsFailed : adCreditsPending;
  const [title, description] = paymentNotificationError
    ? ['ad_credit.transaction.error.title', 'ad_credit.transaction.error.desc']
    : ['ad_credit.order_processing', 'ad_credit.check_again_later'];
  const invoice = { invoiceId: adCreditOrder?.invoiceId ? `${adCreditOrder.invoiceId}.` : '-' };

  return (
    <MessageBox
      testId="in-app-purchase-processing"
      iconName={Icons.Warning1}
      title={formatMessage({ id: title }, invoice)}
      description={formatMessage({ id: description }, invoice)}
      rightIconName={paymentNotificationError ? Icons.Close : ''}
      rightIconAction={clear}
      containerStyle={look.container}
      iconStyle={look.text}
      titleStyle={look.text}
      descriptionStyle={look.text}
    />
  );
});
