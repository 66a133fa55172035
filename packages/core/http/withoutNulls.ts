/**
 * Leaves out the fields that a service has sent as null: the app knows only one way in which a value
 * is missing, and default values do not stand in for null.
 */
export function withoutNulls<Reply>(reply: Reply): Reply {
  if (typeof reply !== 'object' || !reply) return reply;
  if (Array.isArray(reply)) return reply.map((element) => withoutNulls(element)) as Reply;
  const fields = Object.entries(reply).map(([name, value]) => [name, withoutNulls(value)]);
  return Object.fromEntries(fields.filter(([, value]) => value !== null));
}
