import { CommonActions } from '@react-navigation/native';
import { NavigationService } from './NavigationService';
import { MAIN, MAIN_MODALS } from './routes';

/** Goes back to the tabs and chooses one. What lies over them closes; the other tabs stay as they are. */
export const openTab = (screen: string) =>
  NavigationService.getNavigatorRef()?.dispatch(
    CommonActions.navigate({
      name: MAIN_MODALS,
      pop: true,
      params: {
        screen: MAIN,
        pop: true,
        params: { screen: MAIN, pop: true, params: { screen } },
      },
    }),
  );
