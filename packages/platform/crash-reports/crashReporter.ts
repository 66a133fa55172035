import { crashReports, type ReportedUser } from './crashReports';

interface ReportOptions {
  /** Groups reports that belong together. */
  fingerprint?: string[];
  extras?: Record<string, unknown>;
  /** They stay on every later report. */
  tags?: Record<string, string>;
  metadata?: { name: string; data: Record<string, unknown> }[];
}

export const crashReporter = {
  captureException(
    error: unknown,
    { fingerprint, extras, tags, metadata = [] }: ReportOptions = {},
  ) {
    if (tags) crashReports.setTags(tags);
    const contexts = Object.fromEntries(metadata.map(({ name, data }) => [name, data]));
    crashReports.capture(error, extras, { fingerprint, contexts });
  },

  /** Whom later reports belong to; nobody when no user is given. */
  setUser(user?: ReportedUser) {
    crashReports.setUser(null);
    if (user) crashReports.setUser(user);
  },
};
