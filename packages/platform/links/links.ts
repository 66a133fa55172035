import { isRestarted } from '@platform/restart/isRestarted';
import { Linking } from 'react-native';
import { isOpenable } from './isOpenable';

/** Each market's app has a scheme of its own beside the common one. */
const withoutMarket = (address: string) => address.replace(/^deskora-\w+:/, 'deskora:');

const listeners = new Set<(address: string) => void>();
let unheard: string | undefined;

// From the first moment: an iPhone tells the link of the notification that started the app while nobody
// listens yet. The latest one waits for whoever does.
Linking.addEventListener('url', ({ url }) => {
  const address = withoutMarket(url);
  if (listeners.size === 0) unheard = address;
  for (const listen of listeners) listen(address);
});

/** Addresses that come into the app, and those that it hands to other apps. */
export const links = {
  /** The address that started the app, if one did. */
  async initial(): Promise<string | null> {
    const address = isRestarted() ? null : await Linking.getInitialURL();
    return address && withoutMarket(address);
  },

  /** Tells every address that arrives while the app runs, until the result is called. */
  subscribe(listener: (address: string) => void): () => void {
    listeners.add(listener);
    // Not at once: who subscribes may still have to learn what else has started the app.
    queueMicrotask(() => {
      if (!unheard || !listeners.has(listener)) return;
      listener(unheard);
      unheard = undefined;
    });
    return () => {
      listeners.delete(listener);
    };
  },

  /** Hands an address to the app that serves it; false when there is none, or it is not to be opened. */
  async open(address: string) {
    if (!isOpenable(address)) return false;
    try {
      await Linking.openURL(address);
      return true;
    } catch {
      return false;
    }
  },

  /** The app's page in the settings of the phone. */
  openSettings: () => Linking.openSettings(),
};
