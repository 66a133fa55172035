import { createContext, useContext } from 'react';

export type FollowLink = (url: string) => void;

export interface DeepLinks {
  /** The last link that arrived while the app was running. */
  data: { url: string } | null;
  update: (data: { url: string } | null) => void;
  /** Opens what a link leads to. */
  listener?: FollowLink;
  /** False while a link is being taken in. */
  isReady: boolean;
  /** The last link of all, for the screen that shows the page it names; null for a start without one. */
  rvxLink: string | null;
  updateRvxLink: (link: string) => void;
}

export const DeepLinkContext = createContext<DeepLinks>({
  data: null,
  update() {},
  isReady: false,
  rvxLink: '',
  updateRvxLink() {},
});

export const useDeepLink = () => useContext(DeepLinkContext);
