/** The UUID by which the app stores, and the operator whom they tell of payments, know an agent. */
export const buyerOf = (agentId: number | string = 0) =>
  `00000000-0000-4000-8000-${String(agentId).padStart(12, '0')}`;
