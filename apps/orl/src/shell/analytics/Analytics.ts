import { FirebaseAnalytics } from '../application';

interface EventDescription {
  eventCategory?: string;
  eventAction?: string;
  eventLabel?: string;
  eventSource?: string;
  /** What else is known, by the names of the parameters. */
  details?: Record<string, unknown>;
}

const isGiven = ([, value]: [string, unknown]) => value !== '' && value != null;

/** Tells the brand's analytics what agents see and do. */
export const Analytics = {
  logScreen(event: string, screen: string) {
    FirebaseAnalytics.logEvent(event, { screen_name: screen });
  },

  logEvent(
    event: string,
    { eventCategory, eventAction, eventLabel, eventSource, details }: EventDescription,
  ) {
    const parameters = {
      event_category: eventCategory,
      event_action: eventAction,
      event_label: eventLabel,
      event_source: eventSource,
      ...details,
    };
    FirebaseAnalytics.logEvent(
      event,
      Object.fromEntries(Object.entries(parameters).filter(isGiven)),
    );
  },
};
