import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

export const Screen = {
  Home: 'KelpioHome',
  Projects: 'KelpioProjects',
  Transactions: 'KelpioTransactions',
} as const;

export type KelpioRoutes = Record<(typeof Screen)[keyof typeof Screen], undefined>;

type Navigation = NativeStackNavigationProp<KelpioRoutes>;

/**
 * What a screen shows is in the atoms, so that each is opened without parameters. A list of projects
 * takes the place of the sales of one: the way back from a project leads to the list.
 */
export function useOpenScreen() {
  const navigation = useNavigation<Navigation>();
  const { name } = useRoute();
  return (screen: keyof KelpioRoutes) =>
    screen === Screen.Projects && name === Screen.Transactions
      ? navigation.popTo(screen)
      : navigation.navigate(screen, undefined, { pop: true });
}

/**
 * Shows the sales of a project that was searched for, over the first page: the list that was open is
 * one of another place.
 */
export function useOpenSearchedProject() {
  const navigation = useNavigation<Navigation>();
  return () =>
    navigation.dispatch((state) =>
      CommonActions.reset({
        ...state,
        routes: [...state.routes.slice(0, 1), { name: Screen.Transactions }],
        index: 1,
      }),
    );
}
