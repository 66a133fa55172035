import { StackActions } from '@react-navigation/native';
import { MAIN } from '@vd/shell/constants/routes';
import { NavigationService } from '@vd/shell/navigation/NavigationService';

/**
 * Closes the editor and whatever else covers the tabs, and goes to a page there. The editor is asked
 * on the way: it has something to say before it is left.
 */
export const openOverTabs = (screen: string, params: object) =>
  NavigationService.getNavigatorRef()?.dispatch(
    StackActions.popTo(MAIN, { screen, params, pop: screen === MAIN }),
  );
