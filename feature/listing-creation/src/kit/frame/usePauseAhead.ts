import { pauseForOpening } from '@platform/presses/pauseForOpening';
import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useLayoutEffect } from 'react';

/**
 * For a step as it opens: "Next" may be pressed twice, and would be pressed in it, too. Back leads without
 * parameters, and does not pause: that is pressed twice to go back twice.
 */
export function usePauseAhead() {
  const isAhead = !!useContext(NavigationRouteContext)?.params;
  useLayoutEffect(() => {
    if (isAhead) pauseForOpening();
  }, [isAhead]);
}
