import { segmentClient } from '@core/analytics';
import { locale } from '@orl/base/texts/t';

type Properties = Record<string, unknown>;

interface EventOptions {
  action?: string;
  category?: string;
  label?: string;
  eventData?: Properties;
  metaData?: Properties;
}

/** Nobody waits for these, or hears of a failure. */
const send = (sending: Promise<void>) => void sending.catch(() => {});

/** Product analytics. */
export const productAnalytics = {
  setUser: (id: string, traits: Properties) => send(segmentClient.identify(id, traits)),

  /** The device keeps its anonymous id. */
  clearUser: () => send(segmentClient.reset(false)),

  event(name: string, { action, category, label, eventData, metaData }: EventOptions = {}) {
    const properties = {
      ...(action && { action }),
      ...(category && { category }),
      ...(label && { label }),
      ...(eventData && { eventData }),
      metaData: { language: locale, ...metaData },
    };
    send(segmentClient.track(name, properties));
  },

  screen: (name: string, properties?: Properties) =>
    send(segmentClient.screen(name, { name, ...properties })),
};
