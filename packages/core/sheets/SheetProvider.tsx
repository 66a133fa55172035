import type { PropsWithChildren } from 'react';
import { GatewayProvider } from './GatewayProvider';
import { SheetHost } from './SheetHost';

/** All that sheets need, for a tree that is not the app's. */
export const SheetProvider = ({ children }: PropsWithChildren) => (
  <GatewayProvider>
    <SheetHost>{children}</SheetHost>
  </GatewayProvider>
);
