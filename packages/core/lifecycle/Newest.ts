/** Numbers overlapping requests of one thing, so that only the newest may write its answer. */
export class Newest {
  private count = 0;

  /** Starts a request and returns the question whether it still is the newest. */
  begin() {
    this.count += 1;
    return this.follow();
  }

  /** Asks for more of what the newest request brings: the answer belongs to it alone. */
  follow() {
    const own = this.count;
    return () => own === this.count;
  }

  /** Makes every running request an old one, as when the agent logs out. */
  forget() {
    this.count += 1;
  }
}
