import { observer } from 'mobx-react-lite';
import type { PropsWithChildren, ReactNode } from 'react';
import { useEntitlement } from './useEntitlement';

interface Props extends PropsWithChildren {
  productKey: string;
  featureKey: string;
  fallback?: ReactNode;
}

/** Shows its children to agents whose package holds the feature. */
export const EntitlementGate = observer(
  ({ productKey, featureKey, fallback = null, children }: Props) =>
    useEntitlement().hasEntitlement(productKey, featureKey) ? children : fallback,
);
