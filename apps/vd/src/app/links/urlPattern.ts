/**
 * The forms of the app's own links; the first that covers the whole link counts. A segment may hold
 * blanks, since links come here decoded, and `_` is whatever else follows.
 */
const patterns = [
  /^\/(?<screen>[\w~ %-]+)\?(?<_>.*)$/s,
  /^\/(?<screen>[\w~ %-]+)\/(?<listingId>[\w~ %-]+)(?<_>.*)$/s,
  /^\/(?<screen>[\w~ %-]+)(?<_>.*)$/s,
  /^(?<_>.*)\/command=(?<command>[\w~ %-]+)$/s,
];

interface Captures {
  screen?: string;
  listingId?: string;
  command?: string;
  _?: string;
}

export const urlPattern = (link: string): Captures | undefined => {
  for (const pattern of patterns) {
    const match = pattern.exec(link);
    if (match) return match.groups;
  }
  return undefined;
};
