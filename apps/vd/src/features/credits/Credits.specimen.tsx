import { AppStore } from '@vd/domain/AppStore';
import { AdCreditBalance } from '@vd/domain/credits/AdCreditBalance';
import { CreditPlaceholder } from '@vd/domain/credits/CreditPlaceholder';
import { PurchaseWarning } from '@vd/domain/credits/PurchaseWarning';
import { StoreProvider } from '@vd/domain/StoreProvider';

const orders = {
  none: {},
  pending: { paymentNotificationFailure: true },
  failed: { paymentNotificationError: true, adCreditOrder: { invoiceId: 'INV1001' } },
};

export const Balance = () =>
  Object.entries(orders).map(([name, order]) => {
    const store = new AppStore();
    Object.defineProperty(store, 'inAppPurchase', { value: order });
    return (
      <StoreProvider key={name} value={store}>
        <AdCreditBalance balanceCredit={120} showTopUpNow onPress={() => {}} />
      </StoreProvider>
    );
  });

export const Limit = () => (
  <StoreProvider>
    <PurchaseWarning />
  </StoreProvider>
);

export const Loading = () => <CreditPlaceholder />;
