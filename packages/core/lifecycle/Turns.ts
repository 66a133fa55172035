/** Runs tasks one after the other, in the order in which they were asked for. */
export class Turns {
  private last: Promise<unknown> = Promise.resolve();

  run<T>(task: () => Promise<T>) {
    const turn = this.last.then(task);
    this.last = turn.catch(() => {});
    return turn;
  }
}
