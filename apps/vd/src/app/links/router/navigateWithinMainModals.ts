import type { NavigationState, PartialState } from '@react-navigation/native';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import {
  APEXA_AGENT,
  EDIT_LISTING,
  HOME,
  INSIGHTS,
  LEADS,
  LIST,
  MAIN,
  MAIN_MODALS,
} from '@vd/base/navigation/routes';

type State = PartialState<NavigationState>;

const tabs = [HOME, LIST, APEXA_AGENT, INSIGHTS, LEADS];
const modals = [EDIT_LISTING];

/** The main modal stack with a route in front, and the tabs below it. */
function stateOf(name: string, params: object): State {
  if (modals.includes(name)) return { index: 1, routes: [{ name: MAIN }, { name, params }] };
  // The first tab stays below another one, so that going back does not leave the app.
  const main: State = tabs.includes(name)
    ? { index: 0, routes: [{ name: MAIN, params: { screen: name, params, initial: false } }] }
    : { index: 1, routes: [{ name: MAIN }, { name, params }] };
  return { index: 0, routes: [{ name: MAIN, state: main }] };
}

/** Opens a route as if the app had just begun: nothing that was open before lies below it. */
export const navigateWithinMainModals = (name: string, params: object = {}) =>
  NavigationService.getNavigatorRef()?.resetRoot({
    index: 0,
    routes: [{ name: MAIN_MODALS, state: stateOf(name, params) }],
  });
