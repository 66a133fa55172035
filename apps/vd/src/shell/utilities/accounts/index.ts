export { AccountRuleCode, validateAccountRuleCode } from './AccountRuleCode';
export { isInAppPurchaseEnabled } from './isInAppPurchaseEnabled';
