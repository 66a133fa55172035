import type { NavigationState, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState>;

/** How often one can go back from there. */
export function stepsBack(state: State | undefined): number {
  if (!state) return 0;
  const { routes, index = routes.length - 1, history } = state;
  const visited =
    state.type === 'tab'
      ? routes.filter(({ key }) => history?.some((visit) => Object(visit).key === key))
      : routes.slice(0, index + 1);
  return visited.reduce((steps, route) => steps + 1 + stepsBack(route.state), -1);
}
