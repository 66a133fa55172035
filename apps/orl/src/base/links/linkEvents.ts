import type { FollowLink } from './DeepLinkContext';

/** A link has arrived while the app runs. */
export const LINK_EVENT = 'deeplink';
export interface LinkEvent {
  event: { url: string };
}

/** The navigation says how a link is followed. */
export const LISTENER_EVENT = 'rn-deeplink-listener';
export interface ListenerEvent {
  listener: FollowLink;
}
