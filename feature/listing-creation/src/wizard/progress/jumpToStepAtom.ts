import { StackActions } from '@react-navigation/native';
import { atom } from 'jotai';
import { Screen } from '../../base/Screen';
import {
  currentScreenAtom,
  getSetVisitedScreenAtom,
  progressPanelVisibilityAtom,
} from '../../draft/flowAtoms';
import { whenChecked } from '../../draft/state';
import { showStepAlertAtom } from '../../kit/frame/showStepAlertAtom';
import { stackNavigationRef } from '../../kit/frame/stackNavigationRef';
import { headerUIAtom } from '../headerUIAtom';
import { stepsAtom } from '../stepsAtom';

/**
 * Takes the agent from the progress panel to a step: back at any time, ahead past complete steps
 * only. What follows the texts needs the listing on the service, so it is saved on the way there.
 */
export const jumpToStepAtom = atom(null, (get, set, screen: Screen) => {
  set(progressPanelVisibilityAtom, false);
  const { screens, isSaveEnabled, statusCode } = get(headerUIAtom);
  const target = screens.indexOf(screen);
  const here = screens.indexOf(get(currentScreenAtom));
  const isAhead = here < 0 || target > here;

  const jump = () => {
    const incomplete = get(stepsAtom)
      .slice(0, target)
      .find(({ validationResult }) => validationResult);
    if (isAhead && incomplete) {
      set(showStepAlertAtom, incomplete);
      return;
    }

    const navigation = stackNavigationRef.current;
    const routes = navigation?.getState().routes.map(({ name }) => name) ?? [];
    set(getSetVisitedScreenAtom, [...routes, screen], isSaveEnabled, statusCode);
    set(currentScreenAtom, screen);

    if (!isAhead) navigation?.dispatch(StackActions.popTo(screen));
    else if (target > screens.indexOf(Screen.Description)) {
      navigation?.navigate(Screen.SaveListing, { destination: screen });
    } else navigation?.navigate(screen, {});
  };
  // What is still being checked is not complete yet.
  if (isAhead) whenChecked(jump);
  else jump();
});
