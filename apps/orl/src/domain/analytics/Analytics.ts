import { FirebaseAnalytics } from '@orl/base/application/FirebaseAnalytics';
import type { EventDescription } from './parameters/EventDescription';
import type { TierOption } from './parameters/Listing';

/** Tells the brand's analytics what agents see and do. Nobody waits for it, or hears of a failure. */
export const Analytics = {
  logScreen(event: string, screen: string) {
    FirebaseAnalytics.logEvent(event, { screen_name: screen });
  },

  /** Of the options of an upgrade the selected one counts. */
  logEvent(event: string, description: EventDescription, tierOptions?: TierOption[]) {
    import('./parameters/parametersOf')
      .then(({ parametersOf }) => parametersOf(description, tierOptions))
      .then((parameters) => FirebaseAnalytics.logEvent(event, parameters))
      .catch(() => {});
  },
};
