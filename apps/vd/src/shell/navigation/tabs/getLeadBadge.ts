interface Stores {
  leads: { unreadLeadCount: number };
}

/** How many leads are unread, unless none is. */
export function getLeadBadge({ leads }: Stores) {
  const count = leads.unreadLeadCount;
  if (count > 99) return '99+';
  return count || undefined;
}
