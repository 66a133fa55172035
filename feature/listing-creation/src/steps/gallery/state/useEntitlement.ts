import { useAtomValue } from 'jotai';
import { hasEntitlementAtom } from './entitlements';

/** What the agent's package opens in the wizard. */
export const useEntitlement = () => ({ hasEntitlement: useAtomValue(hasEntitlementAtom) });
