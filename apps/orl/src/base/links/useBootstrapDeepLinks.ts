import { Config } from '@core/env';
import { Application } from '@orl/base/application/Application';
import { links } from '@platform/links';
import { messaging } from '@platform/messaging';
import { useEffect, useMemo, useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { CONFIG } from './CONFIG';
import type { DeepLinks, FollowLink } from './DeepLinkContext';
import { linkBeforeLogin } from './linkBeforeLogin';
import { LINK_EVENT, LISTENER_EVENT, type LinkEvent, type ListenerEvent } from './linkEvents';

const nothing = () => null;

/** What the agent pressed last before they were in; of what opened the app, a notification counts first. */
async function findStartLink() {
  const push = await messaging.initialPush().catch(nothing);
  const opening = push?.url || (await links.initial().catch(nothing));
  return linkBeforeLogin.take() ?? opening;
}

/** Takes links in, and lets the navigation and the screens know of them. */
export function useBootstrapDeepLinks() {
  const [data, update] = useState<DeepLinks['data']>(null);
  const [listener, setListener] = useState<FollowLink>();
  const [isReady, setReady] = useState(false);
  const [rvxLink, updateRvxLink] = useState<string | null>('');

  useEffect(() => {
    const subscriptions = [
      DeviceEventEmitter.addListener(LINK_EVENT, ({ event }: LinkEvent) =>
        update({ url: event.url }),
      ),
      DeviceEventEmitter.addListener(LISTENER_EVENT, (event: ListenerEvent) =>
        setListener(() => event.listener),
      ),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  const LINKING_PROPS = useMemo(
    () => ({
      prefixes: PREFIXES,
      config: CONFIG,

      async getInitialURL() {
        setReady(false);
        const link = await findStartLink();
        updateRvxLink(link);
        setReady(true);
        return link;
      },

      subscribe(follow: FollowLink) {
        DeviceEventEmitter.emit(LISTENER_EVENT, { listener: follow });
        return links.subscribe((url) => {
          setReady(false);
          updateRvxLink(url);
          // Screens that cover others close before the target opens.
          DeviceEventEmitter.emit(LINK_EVENT, { event: { url } });
          follow(url);
          setReady(true);
        });
      },
    }),
    [],
  );

  const deepLinkContextInitValue = useMemo<DeepLinks>(
    () => ({ data, update, listener, isReady, rvxLink, updateRvxLink }),
    [data, listener, isReady, rvxLink],
  );

  return { deepLinkContextInitValue, LINKING_PROPS };
}

export type Linking = ReturnType<typeof useBootstrapDeepLinks>['LINKING_PROPS'];

const site = (environment: string) => Config.ENDPOINTS.ORL_WEB_HOST.replace('<ENV>', environment);

/** How the links begin that open the app: its own, and the pages of the brand's sites. */
const PREFIXES = [
  `${Application.deepLinkScheme}://app`,
  site('development.'),
  site('staging.'),
  site(''),
];
