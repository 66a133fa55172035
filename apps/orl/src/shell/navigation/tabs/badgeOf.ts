/** What stands at the icon of a tab; nothing for none. */
export const badgeOf = (count = 0) => (count > 99 ? '99+' : count || undefined);
