import { ofMarket } from './markets';

export const NO_STRING_AVAILABLE = 'N/A';

/** For callbacks that nobody has set. */
export const NOOP = (..._anything: unknown[]) => {};

export const ThemeType = { Default: 'default' } as const;

/** The flags of an agent until the service has answered. One that is missing is off. */
export const DEFAULT_FEATURES = ofMarket<Readonly<Record<string, boolean>>>({
  sg: {
    'mobile-bulk-actions': false,
    'verified-leads': true,
    'promoted-listing-adcredits': false,
    'rvx-event-bridge-fetch-sse': false,
    'lcv3-auto-fill-with-ai-v2': false,
  },
  my: {
    'mobile-bulk-actions': false,
    'verified-leads': false,
    'promoted-listing-adcredits': false,
    'rvx-event-bridge-fetch-sse': false,
    'lcv3-auto-fill-with-ai-v2': false,
  },
  th: {
    'mobile-bulk-actions': false,
    'rvx-event-bridge-fetch-sse': false,
    'lcv3-auto-fill-with-ai-v2': false,
  },
});
