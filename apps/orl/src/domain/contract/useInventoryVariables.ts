import { useIsUnifiedAdProductEnabled, useUser } from '@orl/domain/session/useUser';
import { useMemo } from 'react';

/** Which form of the inventory holds the products of this agent. */
export function useInventoryVariables() {
  const isUnified = !!useIsUnifiedAdProductEnabled();
  const skipReadvertise = !!useUser().user?.featureToggle?.isListingManagementV3AppEnabled;
  return useMemo(() => {
    const version = isUnified ? 2 : 1;
    return {
      inventoryVersion: version,
      subscriptionVersion: version,
      ...(isUnified && { isActive: true }),
      skipReadvertise,
    };
  }, [isUnified, skipReadvertise]);
}
