import { useIsInSight } from '@platform/modal/useIsInSight';
import { NavigationContext } from '@react-navigation/native';
import { type PropsWithChildren, useContext } from 'react';
import { Gateway } from './Gateway';
import { SHEETS } from './SheetHost';

interface Props extends PropsWithChildren {
  /** Off, as for what slides away: screen readers and keyboards get to the screen. */
  isModal?: boolean;
}

/**
 * Draws its children over every screen. They navigate from the screen that they belong to, and are
 * gone while another one is open, as when the agent has followed a message.
 */
export function OverScreens({ isModal, children }: Props) {
  const navigation = useContext(NavigationContext);
  return (
    useIsInSight() && (
      <Gateway into={SHEETS} isModal={isModal}>
        <NavigationContext value={navigation}>{children}</NavigationContext>
      </Gateway>
    )
  );
}
