import { StoreProvider } from '@vd/state';
import { AppStore } from '@vd/state/AppStore';
import { AdCreditBalance } from './components/AdCreditBalance';
import { CreditPlaceholder } from './components/CreditPlaceholder';
import { PurchaseWarning } from './components/PurchaseWarning';

const orders = {
  none: {},
  pending: { paymentNotificationFailure: true },
  failed: { paymentNotificationError: true, adCreditOrder: { invoiceId: 'INV1001' } },
};

export const Balance = () =>
  Object.entries(orders).map(([name, order]) => {
    const store = new AppStore();
    Object.assign(store.inAppPurchase, order);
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
