import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useStore } from '@vd/shell/hooks';
import { forgetNewWatchlist } from './forgetNewWatchlist';

/** Leaves the watchlist that is being created, and forgets it. */
export function useCloseFlow() {
  const store = useStore();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return () => {
    forgetNewWatchlist(store);
    navigation.goBack();
  };
}
