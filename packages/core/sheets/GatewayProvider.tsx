import { type PropsWithChildren, useState } from 'react';
import { GatewayRegistry } from './GatewayRegistry';
import { gatewayContext } from './gatewayContext';

/** Lets what is deep in a screen draw high up in it. */
export function GatewayProvider({ children }: PropsWithChildren) {
  const [registry] = useState(() => new GatewayRegistry());
  return <gatewayContext.Provider value={registry}>{children}</gatewayContext.Provider>;
}
