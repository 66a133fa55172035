export { buyerOf } from './buyerOf';
export { InAppPurchase, type StoreProduct, type StorePurchase } from './InAppPurchase';
