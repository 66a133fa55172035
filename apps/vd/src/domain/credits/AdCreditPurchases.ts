import { Config } from '@core/env';
import { AgentScope } from '@core/lifecycle';
import { buyerOf, InAppPurchase, type StorePurchase } from '@platform/purchases';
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

const codeOf = (error: unknown) =>
  typeof error === 'object' && error !== null && 'code' in error ? error.code : undefined;

/**
 * The ad credits that the agent buys in the phone's app store. The store keeps a purchase until the
 * operator has credited it: what was paid for is never lost, whatever happens to the app or the network.
 */
export class AdCreditPurchases {
  /** The last order is still being processed. */
  paymentNotificationFailure = false;
  /** The last order has failed. */
  paymentNotificationError = false;
  adCreditOrder: AdCreditOrder | null = null;
  /** One purchase at a time. */
  isBusy = false;
  /** The app store may hold purchases, whoever's they are: kept, so that the next launch looks. */
  mayHoldPurchases = false;
  /** A parent or a bank is still to agree. An iPhone holds nothing until then, and tells no refusal. */
  isApprovalAwaited = false;

  constructor(
    private readonly authStore: Auth,
    private readonly appStateStore: AppState,
    private readonly balanceCredit: BalanceCredit,
  ) {
    makeAutoObservable(this, { adCreditOrder: observableRef }, { autoBind: true });
  }

  /** Tells whether there are new credits on the account. */
  buy(productId: string) {
    return this.runAlone(async (isAgentHere) => {
      this.clear();
      this.mayHoldPurchases = true;
      try {
        const purchase = await InAppPurchase.buyProduct(productId, this.buyer);
        const isCredited = isAgentHere() && (await this.credit(purchase));
        if (isAgentHere()) this.paymentNotificationFailure = !isCredited;
        return isCredited;
      } catch (error) {
        const code = codeOf(error);
        if (code === 'user-cancelled' || !isAgentHere()) return false;
        if (code === 'deferred-payment') {
          this.isApprovalAwaited = true;
          this.paymentNotificationFailure = true;
          return false;
        }
        logFailure('buying ad credits', error);
        // The store also refuses while an earlier purchase is still to be credited.
        const isCredited = await this.creditHeld(isAgentHere);
        if (isAgentHere()) {
          this.paymentNotificationError = !isCredited && !this.paymentNotificationFailure;
        }
        return isCredited;
      }
    });
  }

  /** Credits what was paid for and not yet confirmed. Tells whether there are new credits. */
  settle() {
    return this.runAlone((isAgentHere) => this.creditHeld(isAgentHere));
  }

  clear() {
    this.paymentNotificationFailure = false;
    this.paymentNotificationError = false;
    this.adCreditOrder = null;
  }

  /** By which the store knows whose a purchase is, also when another agent has logged in since. */
  private get buyer() {
    return buyerOf(this.authStore.agentId);
  }

  private async runAlone(task: (isAgentHere: () => boolean) => Promise<boolean>) {
    if (this.isBusy) return false;
    this.isBusy = true;
    try {
      return await task(AgentScope.watch());
    } finally {
      this.isBusy = false;
    }
  }

  private async creditHeld(isAgentHere: () => boolean) {
    let held: StorePurchase[];
    try {
      held = await InAppPurchase.unfinished();
    } catch (error) {
      logFailure('reading purchases of ad credits', error);
      return false;
    }
    this.mayHoldPurchases = held.length > 0 || this.isApprovalAwaited;
    const own = held.filter(({ buyer }) => !buyer || buyer === this.buyer);
    let credited = 0;
    for (const purchase of own) {
      if (isAgentHere() && (await this.credit(purchase))) credited += 1;
    }
    if (isAgentHere()) this.paymentNotificationFailure = credited < own.length;
    return credited > 0;
  }

  private async credit(purchase: StorePurchase) {
    const { id: transactionId, productId, purchaseToken, purchaseState } = purchase;
    if (purchaseState === 'pending') return false;
    const isAnswered = await perform({
      task: 'crediting ad credits',
      send: () =>
        NetworkService.post<AdCreditOrder>(
          '/agent/adCreditOrders',
          { data: { region: Config.COUNTRY, transactionId, productId, purchaseToken } },
          {},
          bffUrl(this.appStateStore.locale),
        ),
      show: (order) => {
        this.adCreditOrder = order;
      },
    });
    if (!isAnswered || this.adCreditOrder?.status !== 'COMPLETED') return false;
    this.isApprovalAwaited = false;
    // A purchase that stays with the store is sent again, and the operator credits it only once.
    await InAppPurchase.finish(purchase).catch((error) => logFailure('ending a purchase', error));
    this.balanceCredit.getAvailableCredit();
    this.balanceCredit.fetchCreditInfo();
    return true;
  }
}
