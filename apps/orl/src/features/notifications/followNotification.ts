import { Application } from '@orl/shell/application';
import { RouteNames } from '@orl/shell/navigation/routeNames';
import { links } from '@platform/links';

const scheme = `${Application.deepLinkScheme}://`;

/** The path that a link of the app names. */
export const filterPrefix = ({ inputString }: { inputString: string }) =>
  inputString.replace(`${scheme}app/`, '');

const routes: Partial<Record<string, string>> = {
  listings: RouteNames.ListingsNavigatorRouteName,
  subscription: RouteNames.SubscriptionRouteName,
};

/** Goes where a notification leads: to a screen of the app, or out of it. */
export function followNotification(link: string, navigate: (route: string) => void) {
  if (link.startsWith(scheme)) {
    navigate(routes[filterPrefix({ inputString: link })] ?? RouteNames.DashboardRouteName);
  } else {
    links.open(link);
  }
}
