/** A phone that keeps every cookie. */
export default { set: async () => true, get: async () => ({}) };
