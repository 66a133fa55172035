import { Config } from '@core/env';
import { StorePurchases } from '@core/purchases';
import { buyerOf, type StorePurchase } from '@platform/purchases';
import { bffUrl } from '@vd/base/endpoints/urls';
import { logFailure } from '@vd/base/logging/logFailure';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { AppState } from '@vd/domain/AppState';
import type { BalanceCredit } from '@vd/domain/account/BalanceCredit';
import { perform } from '@vd/domain/requests/perform';
import type { Auth } from '@vd/domain/session/Auth';
import { makeAutoObservable, observableRef } from 'mobx';

interface AdCreditOrder {
  invoiceId?: string;
  status: 'COMPLETED' | 'PENDING';
}

/** The ad credits that the agent buys in the phone's app store, and how the last order stands. */
export class AdCreditPurchases {
  adCreditOrder: AdCreditOrder | null = null;

  private readonly purchases = new StorePurchases({
    item: 'ad-credit-purchases',
    buyer: () => buyerOf(this.authStore.agentId),
    credit: (purchase) => this.order(purchase),
    logFailure,
  });

  constructor(
    private readonly authStore: Auth,
    private readonly appStateStore: AppState,
    private readonly balanceCredit: BalanceCredit,
  ) {
    makeAutoObservable(this, { adCreditOrder: observableRef }, { autoBind: true });
  }

  /** The last order is still being processed. */
  get paymentNotificationFailure() {
    return this.purchases.state === 'paid' || this.purchases.state === 'unpaid';
  }

  /** The last order has failed. */
  get paymentNotificationError() {
    return this.purchases.state === 'failed';
  }

  get isBusy() {
    return this.purchases.isBusy;
  }

  /** Tells whether there are new credits on the account. */
  buy(productId: string) {
    this.adCreditOrder = null;
    return this.purchases.buy(productId);
  }

  /** Credits what was paid for and not yet confirmed. Tells whether there are new credits. */
  settle() {
    return this.purchases.settle();
  }

  /** Settles only if there may be something to settle. */
  resume() {
    return this.purchases.resume();
  }

  clear() {
    this.purchases.clear();
    this.adCreditOrder = null;
  }

  private async order({ id: transactionId, productId, purchaseToken }: StorePurchase) {
    let order: AdCreditOrder | undefined;
    await perform({
      task: 'crediting ad credits',
      send: () =>
        NetworkService.post<AdCreditOrder>(
          '/agent/adCreditOrders',
          { data: { region: Config.COUNTRY, transactionId, productId, purchaseToken } },
          {},
          bffUrl(this.appStateStore.locale),
        ),
      show: (reply) => {
        order = reply;
        this.adCreditOrder = reply;
      },
    });
    if (order?.status !== 'COMPLETED') return false;
    this.balanceCredit.getAvailableCredit();
    this.balanceCredit.fetchCreditInfo();
    return true;
  }
}
