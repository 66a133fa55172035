export { type PurchaseState, StorePurchases } from './StorePurchases';
export { useHeldPurchases } from './useHeldPurchases';
