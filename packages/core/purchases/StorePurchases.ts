import { AgentScope } from '@core/lifecycle';
import { InAppPurchase, type StorePurchase } from '@platform/purchases';
import { deviceStorage } from '@platform/storage';
import { makeAutoObservable } from 'mobx';

/**
 * How the agent's last purchase stands. "unpaid": the money is still to come, or a parent or a bank is to
 * agree. "paid": the store has the money, and the credits are not on the account yet.
 */
export type PurchaseState = 'none' | 'unpaid' | 'paid' | 'failed';

/** What each brand says of its purchases. */
interface Brand {
  /** The stored item that tells the next launch what the app store may still hold. */
  item: string;
  /** The agent of this moment, as the app stores know them: see `buyerOf`. */
  buyer: () => string;
  /**
   * Has the service put the credits on the account, and tells whether they are there. A purchase is sent
   * again until then, and once more if the store does not hear of its end: it must be credited only once.
   */
  credit: (purchase: StorePurchase) => Promise<boolean>;
  logFailure: (task: string, failure: unknown) => void;
}

interface Kept {
  /** Somebody has bought here: the app store may hold their purchase, or come to hold it after days. */
  hasBought?: boolean;
  /** Until when whose purchase may still be approved. An iPhone holds nothing until then, and tells no refusal. */
  approvals?: Record<string, number>;
}

/** In milliseconds: the store drops a question that nobody has answered for a day. */
const approvalTime = 24 * 60 * 60 * 1000;

const codeOf = (error: unknown) =>
  typeof error === 'object' && error !== null && 'code' in error ? error.code : undefined;

/**
 * What agents buy in the phone's app store. The store keeps a purchase until its credits are on the account:
 * what was paid for is never lost, whatever happens to the app, the network or the service, and never goes
 * to another agent on the same phone.
 */
export class StorePurchases {
  state: PurchaseState = 'none';
  /** One purchase at a time. */
  isBusy = false;

  constructor(private readonly brand: Brand) {
    makeAutoObservable<this, 'brand'>(this, { brand: false }, { autoBind: true });
    AgentScope.add(() => this.show({ state: 'none', isBusy: false }));
  }

  /** Tells whether there are new credits on the account; if not, `state` says why. */
  buy(productId: string) {
    return this.runAlone(async (agent) => {
      this.show({ state: 'none' });
      await this.keep({ hasBought: true });
      try {
        return await this.creditAll(
          [await InAppPurchase.buyProduct(productId, agent.buyer)],
          agent,
        );
      } catch (error) {
        const code = codeOf(error);
        if (code === 'user-cancelled') return false;
        if (code === 'deferred-payment') {
          const { approvals } = await this.kept();
          await this.keep({
            approvals: { ...approvals, [agent.buyer]: Date.now() + approvalTime },
          });
          return this.creditAll([], agent);
        }
        this.brand.logFailure('buying in the app store', error);
        // The store also refuses while an earlier purchase is still to be credited.
        const isCredited = await this.creditHeld(agent);
        if (agent.isHere() && !isCredited && this.state === 'none') this.show({ state: 'failed' });
        return isCredited;
      }
    });
  }

  /** Credits what was paid for and is not on the account yet. Tells whether there are new credits. */
  settle() {
    return this.runAlone((agent) => this.creditHeld(agent));
  }

  /** As `settle`, but leaves the app store alone where nobody has bought anything. */
  async resume() {
    const { hasBought } = await this.kept();
    return !!hasBought && this.settle();
  }

  /** Puts away what is said of the last purchase. */
  clear() {
    this.state = 'none';
  }

  private show(changes: Partial<Pick<StorePurchases, 'state' | 'isBusy'>>) {
    Object.assign(this, changes);
  }

  private async runAlone(task: (agent: Agent) => Promise<boolean>) {
    if (this.isBusy) return false;
    const agent = { buyer: this.brand.buyer(), isHere: AgentScope.watch() };
    this.show({ isBusy: true });
    try {
      return await task(agent);
    } finally {
      if (agent.isHere()) this.show({ isBusy: false });
    }
  }

  private async creditHeld(agent: Agent) {
    let held: StorePurchase[];
    try {
      held = await InAppPurchase.unfinished();
    } catch (error) {
      this.brand.logFailure('reading purchases of the app store', error);
      return false;
    }
    const approvals = Object.entries((await this.kept()).approvals ?? {});
    const open = approvals.filter(([, until]) => until > Date.now());
    await this.keep({ approvals: Object.fromEntries(open) });
    const own = held.filter(({ buyer }) => !buyer || buyer === agent.buyer);
    return this.creditAll(own, agent);
  }

  private async creditAll(purchases: StorePurchase[], agent: Agent) {
    const left: StorePurchase[] = [];
    for (const purchase of purchases) {
      if (!agent.isHere()) return false;
      if (!(await this.credit(purchase))) left.push(purchase);
    }
    const isCredited = left.length < purchases.length;
    const { [agent.buyer]: approval, ...others } = (await this.kept()).approvals ?? {};
    if (isCredited && approval) await this.keep({ approvals: others });
    if (!agent.isHere()) return false;

    if (left.some(({ purchaseState }) => purchaseState !== 'pending')) this.show({ state: 'paid' });
    else if (left.length || (approval && !isCredited)) this.show({ state: 'unpaid' });
    else if (isCredited || this.state !== 'failed') this.show({ state: 'none' });
    return isCredited;
  }

  private async credit(purchase: StorePurchase) {
    if (purchase.purchaseState === 'pending') return false;
    try {
      if (!(await this.brand.credit(purchase))) return false;
    } catch (error) {
      this.brand.logFailure('crediting a purchase', error);
      return false;
    }
    await InAppPurchase.finish(purchase).catch((error) =>
      this.brand.logFailure('ending a purchase', error),
    );
    return true;
  }

  private async kept(): Promise<Kept> {
    try {
      return Object(JSON.parse((await deviceStorage.getItem(this.brand.item)) ?? '{}'));
    } catch {
      return {}; // what cannot be read counts as missing
    }
  }

  private async keep(changes: Kept) {
    const kept = { ...(await this.kept()), ...changes };
    await deviceStorage.setItem(this.brand.item, JSON.stringify(kept));
  }
}

interface Agent {
  buyer: string;
  isHere: () => boolean;
}
