import {
  CommonActions,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { EDIT_LISTING, LIST, MAIN } from '@vd/base/navigation/routes';

type State = NavigationState | PartialState<NavigationState>;
interface Place {
  /** The keys of the editor and of the stack that it lies in. */
  source?: string;
  target?: string;
  isInFront: boolean;
}

function findEditor({ key: target, routes, index }: State, isShown = true): Place | undefined {
  for (const [position, { key: source, name, state }] of routes.entries()) {
    const isInFront = isShown && position === index;
    if (name === EDIT_LISTING) return { source, target, isInFront };
    const place = state && findEditor(state, isInFront);
    if (place) return place;
  }
  return undefined;
}

/**
 * Closes the editor and whatever else covers the tabs, and goes to a page there. The editor is asked
 * on the way: it has something to say before it is left. An agent who is on another screen by now
 * stays there.
 */
export function openOverTabs(screen: string, params: object) {
  const container = NavigationService.getNavigatorRef();
  const state = container?.getRootState();
  const editor = state && findEditor(state);
  if (!editor) return;
  const { isInFront, ...place } = editor;
  container?.dispatch(
    isInFront
      ? StackActions.popTo(MAIN, { screen, params, pop: screen === MAIN })
      : { ...CommonActions.goBack(), ...place },
  );
}

export const openListings = () => openOverTabs(MAIN, { screen: LIST });
