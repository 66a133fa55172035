/**
 * Leaves out the fields that a service has sent as null: the app knows only one way in which a value
 * is missing, and default values do not stand in for null. The reply itself is changed.
 */
export function withoutNulls<Reply>(reply: Reply): Reply {
  if (Array.isArray(reply)) {
    reply.forEach((element, index) => {
      reply[index] = withoutNulls(element);
    });
    return reply;
  }
  if (typeof reply !== 'object' || !reply) return reply;
  const fields = Object.entries(reply).map(([name, value]) => [name, withoutNulls(value)]);
  return Object.fromEntries(fields.filter(([, value]) => value !== null));
}
