import { links } from '@platform/links';

let link: string | null = null;

/** What an agent opens before they have logged in. It waits for the login. */
export const linkBeforeLogin = {
  /** Keeps the latest one, until the result is called. */
  follow: () =>
    links.subscribe((address) => {
      link = address;
    }),

  take() {
    const kept = link;
    link = null;
    return kept;
  },
};
