export { InAppPurchase, type StoreProduct, type StorePurchase } from './InAppPurchase';
