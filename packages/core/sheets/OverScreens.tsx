import { NavigationContext } from '@react-navigation/native';
import { type PropsWithChildren, useContext } from 'react';
import { Gateway } from './Gateway';
import { SHEETS } from './SheetHost';

/** Draws its children over every screen. They navigate from the screen that they belong to. */
export const OverScreens = ({ children }: PropsWithChildren) => (
  <Gateway into={SHEETS}>
    <NavigationContext value={useContext(NavigationContext)}>{children}</NavigationContext>
  </Gateway>
);
