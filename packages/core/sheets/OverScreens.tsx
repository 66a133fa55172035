import { useIsInSight } from '@platform/modal/useIsInSight';
import { NavigationContext } from '@react-navigation/native';
import { type PropsWithChildren, useContext } from 'react';
import { Gateway } from './Gateway';
import { SHEETS } from './SheetHost';

/**
 * Draws its children over every screen. They navigate from the screen that they belong to, and are
 * gone while another one is open, as when the agent has followed a message.
 */
export function OverScreens({ children }: PropsWithChildren) {
  const navigation = useContext(NavigationContext);
  return (
    useIsInSight() && (
      <Gateway into={SHEETS}>
        <NavigationContext value={navigation}>{children}</NavigationContext>
      </Gateway>
    )
  );
}
