import { setTimeout as wait } from 'node:timers/promises';

/** What goes wrong with the requests whose line matches, as in "POST /login/v1/jwt/login". */
export interface Fault {
  /** A regular expression. */
  request: string;
  /** How many requests it meets: one, unless said otherwise. */
  times?: number;
  /** The service is not asked: this status is the answer, with `body` as JSON. */
  status?: number;
  body?: unknown;
  /** The connection breaks without an answer. */
  drop?: boolean;
  /** The service does what it is asked, and its answer gets lost. */
  isLost?: boolean;
  /** The request arrives twice, as from an agent's other phone, and the second answer goes back. */
  isDoubled?: boolean;
  /** Milliseconds until the answer leaves; where it gets lost, until the service has done what it is asked. */
  delay?: number;
  /** The answer is made now but leaves only at the next `release`, after those of later requests. */
  hold?: boolean;
}

export class Faults {
  private ordered: Fault[] = [];
  private held: (() => void)[] = [];
  private waiting: (() => void)[] = [];
  private delays = new AbortController();
  private holding = new WeakSet<Fault>();

  order(order: Fault) {
    const fault = { times: 1, ...order };
    this.ordered.push(fault);
    this.holding.add(fault);
  }

  /** The fault that meets a request, if one does. */
  take(line: string) {
    const fault = this.ordered.find(({ request }) => new RegExp(request).test(line));
    if (fault?.times) fault.times -= 1;
    this.ordered = this.ordered.filter(({ times }) => times !== 0);
    return fault;
  }

  async postpone(fault: Fault) {
    const { delay, hold } = fault;
    if (delay) await wait(delay, undefined, this.delays).catch(() => {});
    // Nobody would let an answer go that comes after its release.
    if (!hold || !this.holding.has(fault)) return;
    await new Promise<void>((release) => {
      this.held.push(release);
      for (const tell of this.waiting.splice(0)) tell();
    });
  }

  /** Once an answer is held: what changes from then on is not in it. */
  async whenHeld() {
    if (this.held.length === 0) await new Promise<void>((tell) => this.waiting.push(tell));
  }

  /** Lets the held answers go, and those that are still to come. */
  release() {
    this.holding = new WeakSet();
    for (const letGo of this.held.splice(0)) letGo();
  }

  clear() {
    this.ordered = [];
    this.delays.abort();
    this.delays = new AbortController();
    this.release();
  }
}
