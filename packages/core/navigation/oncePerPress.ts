import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/** What changes the stack once more when a screen asks for it again. */
const CUMULATIVE = ['GO_BACK', 'PUSH'];

/**
 * The `UNSTABLE_router` of a stack. A busy phone hands over both presses of a quick pair before the
 * first has changed the screen: the second would also leave the screen beneath, or open another twice.
 */
export function oncePerPress<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Pick<Router<State, Action>, 'getStateForAction'> {
  let first: { state: State; action: NavigationAction } | undefined;

  /** A request that was held up, by a question for example, left the state as it was and may return. */
  const isRepeated = (state: State, action: NavigationAction) =>
    first !== undefined &&
    first.state !== state &&
    first.action !== action &&
    first.action.type === action.type &&
    first.action.source === action.source;

  return {
    getStateForAction(state, action, options) {
      if (action.source && CUMULATIVE.includes(action.type)) {
        if (isRepeated(state, action)) return state;
        first = { state, action };
        // React shows the change at the end of this turn as well.
        queueMicrotask(() => {
          first = undefined;
        });
      }
      return router.getStateForAction(state, action, options);
    },
  };
}
