import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useStore } from '@vd/shell/hooks';
import { filterViewModelOf } from '../../criteria/FilterViewModel';
import { createWatchlistServiceOf } from '../../stores/CreateWatchlistService';

/** Leaves the watchlist that is being created, and forgets it. */
export function useCloseFlow() {
  const store = useStore();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return () => {
    filterViewModelOf(store).resetAll();
    createWatchlistServiceOf(store).clear();
    store.agent.clear();
    store.searchOptions.clear();
    navigation.goBack();
  };
}
