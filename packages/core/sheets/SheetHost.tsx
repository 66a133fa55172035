import { Fragment, type PropsWithChildren } from 'react';
import { GatewayDestination } from './GatewayDestination';

export const SHEETS = 'SHEETS';

/** Where the app draws its sheets: over every screen, its children. */
export const SheetHost = ({ children }: PropsWithChildren) => (
  <GatewayDestination name={SHEETS} component={Fragment}>
    {children}
  </GatewayDestination>
);
