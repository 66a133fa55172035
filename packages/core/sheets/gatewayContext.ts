import { createContext, useContext } from 'react';
import type { GatewayRegistry } from './GatewayRegistry';

const nothing = () => {};

type Registry = Pick<GatewayRegistry, keyof GatewayRegistry>;

export const gatewayContext = createContext<Registry>({
  register: () => '',
  addChild: nothing,
  unregister: nothing,
  addContainer: nothing,
  removeContainer: nothing,
  whenCovered: () => nothing,
  childrenFor: () => [],
});

export const useGateway = () => useContext(gatewayContext);
