import { useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

export const Screen = {
  Home: 'KelpioHome',
  Projects: 'KelpioProjects',
  Transactions: 'KelpioTransactions',
} as const;

export type KelpioRoutes = Record<(typeof Screen)[keyof typeof Screen], undefined>;

/**
 * What a screen shows is in the atoms, so that each is opened without parameters. A list of projects
 * takes the place of the sales of one: the way back from a project leads to the list.
 */
export function useOpenScreen() {
  const navigation = useNavigation<NativeStackNavigationProp<KelpioRoutes>>();
  const { name } = useRoute();
  return (screen: keyof KelpioRoutes) =>
    screen === Screen.Projects && name === Screen.Transactions
      ? navigation.popTo(screen)
      : navigation.navigate(screen, undefined, { pop: true });
}
