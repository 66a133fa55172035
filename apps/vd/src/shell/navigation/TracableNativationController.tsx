import {
  type InitialState,
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useRef } from 'react';
import { NavigationService } from './NavigationService';

interface Props extends PropsWithChildren {
  initialState?: InitialState;
}

/** The one navigation container. Code outside the screens navigates through it, too. */
export function TracableNativationController({ initialState, children }: Props) {
  const container = useRef<NavigationContainerRef<ParamListBase>>(null);

  useEffect(() => NavigationService.setTopLevelNavigator(container.current), []);

  return (
    <NavigationContainer
      ref={container}
      initialState={initialState}
      documentTitle={{ enabled: false }}
      // Code outside the screens names a tab or page alone, wherever the agent is.
      navigationInChildEnabled
    >
      {children}
    </NavigationContainer>
  );
}
