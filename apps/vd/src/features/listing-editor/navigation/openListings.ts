import { StackActions } from '@react-navigation/native';
import { LIST, MAIN } from '@vd/shell/constants/routes';
import { NavigationService } from '@vd/shell/navigation/NavigationService';

/**
 * Closes what lies over the tabs and shows the listings. It asks the screens on the way: the editor
 * has something to say before it is left.
 */
export const openListings = () =>
  NavigationService.getNavigatorRef()?.dispatch(
    StackActions.popTo(MAIN, { screen: MAIN, pop: true, params: { screen: LIST } }),
  );
