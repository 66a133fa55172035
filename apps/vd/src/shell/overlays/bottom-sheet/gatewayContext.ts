import { NOOP } from '@vd/shell/constants/defaults';
import { createContext, type ReactNode, useContext } from 'react';
import type { GatewayRegistry } from './GatewayRegistry';

type Registry = Pick<GatewayRegistry, keyof GatewayRegistry>;

export const gatewayContext = createContext<Registry>({
  register: () => '',
  addChild: NOOP,
  unregister: NOOP,
  addContainer: NOOP,
  removeContainer: NOOP,
  childrenFor: (): [string, ReactNode][] => [],
});

export const useGateway = () => useContext(gatewayContext);
