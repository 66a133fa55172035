import { AnalyticsString } from '@orl/base/constants/AnalyticsString';
import { Analytics } from './Analytics';

const { event, eventAction, eventCategory, eventSource } = AnalyticsString;

interface DrawerEvent {
  eventAction: string;
  eventSource: string;
  eventLabel: string;
}

export const logDrawerItem = (fields: DrawerEvent) =>
  Analytics.logEvent(event.navigation, { eventCategory: eventCategory.navigation, ...fields });

export const logBottomTab = (eventLabel: string) =>
  logDrawerItem({
    eventAction: eventAction.menu,
    eventSource: eventSource.bottomNavigation,
    eventLabel,
  });
