import type { Route } from 'react-native-tab-view';

/** A tab and its page. */
export type TabRoute = Route;

interface OfRoute {
  route: TabRoute;
}

export const getLabelTextDefault = ({ route }: OfRoute) => route.title;

export const getAccessibleDefault = ({ route }: OfRoute) => route.accessible ?? true;

export const getAccessibilityLabelDefault = ({ route }: OfRoute) =>
  [route.accessibilityLabel, route.testID, route.title].find((text) => typeof text === 'string');

export const getTestIdDefault = ({ route }: OfRoute) => route.testID;
