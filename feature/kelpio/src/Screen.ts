import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

export const Screen = {
  Home: 'KelpioHome',
  Projects: 'KelpioProjects',
  Transactions: 'KelpioTransactions',
} as const;

export type KelpioRoutes = Record<(typeof Screen)[keyof typeof Screen], undefined>;

/** What a screen shows is in the atoms, so that each is opened without parameters. */
export function useOpenScreen() {
  const navigation = useNavigation<NativeStackNavigationProp<KelpioRoutes>>();
  return (screen: keyof KelpioRoutes) => navigation.navigate(screen, undefined, { pop: true });
}
