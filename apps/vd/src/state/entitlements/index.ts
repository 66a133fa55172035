export { AccountManager } from './AccountManager';
export { type AccountManagerInfo, EntitlementEngine } from './EntitlementEngine';
export { EntitlementGate } from './EntitlementGate';
export * from './entitlementKeys';
export { useEntitlement } from './useEntitlement';
export { useEntitlementRules } from './useEntitlementRules';
