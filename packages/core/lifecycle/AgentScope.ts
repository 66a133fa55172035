type Clear = () => void | Promise<void>;

/**
 * Everything that is kept for one agent. Whoever keeps something adds how to empty it; it is
 * emptied when the agent logs out or another one logs in.
 */
class AgentScopeRegistry {
  private readonly clears = new Set<Clear>();
  private departures = 0;

  /** Returns how to take the entry out again. */
  add(clear: Clear) {
    this.clears.add(clear);
    return () => {
      this.clears.delete(clear);
    };
  }

  /** Returns the question whether the agent of this moment is still here. */
  watch() {
    const { departures } = this;
    return () => departures === this.departures;
  }

  /** Empties everything, also when one of the entries fails; the first failure is thrown at the end. */
  async empty() {
    this.departures += 1;
    const outcomes = await Promise.allSettled([...this.clears].map(async (clear) => clear()));
    const failed = outcomes.find((outcome) => outcome.status === 'rejected');
    if (failed) throw failed.reason;
  }
}

export const AgentScope = new AgentScopeRegistry();
