import { host } from '@vd/base/host';

/** Opens the address behind a button that a service sent: a part of the app, or a page. */
export const openLink: typeof host.openLink = (...link) => host.openLink(...link);

/** Opens a part of the app as a link would: an open listing editor is asked first. */
export const openRoute: typeof host.openRoute = (...route) => host.openRoute(...route);
