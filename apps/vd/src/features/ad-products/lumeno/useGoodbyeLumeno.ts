import { useIsFocused } from '@react-navigation/native';
import { getIsLumenoSunsetModalAvailable } from '@vd/features/listings/model';
import { GOODBYE_LUMENO } from '@vd/shell/constants/routes';
import { useStore } from '@vd/shell/hooks';
import { NavigationService } from '@vd/shell/navigation/NavigationService';
import { useEffect } from 'react';

/** Says goodbye to Lumeno on a screen to which an agent comes, once. Its caller observes the stores. */
export function useGoodbyeLumeno() {
  const { appState, features } = useStore();
  const isFocused = useIsFocused();
  const isDue = getIsLumenoSunsetModalAvailable(
    features.data,
    appState.hasGoodbyeLumenoOnboardingShown,
  );
  useEffect(() => {
    if (!isFocused || !isDue) return;
    appState.hasGoodbyeLumenoOnboardingShown = true;
    NavigationService.navigate(GOODBYE_LUMENO);
  }, [appState, isFocused, isDue]);
}
