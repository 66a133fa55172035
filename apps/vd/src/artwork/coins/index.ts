export { ACoin } from './ACoin';
export { ACoinCrest } from './ACoinCrest';
export { CreditCoin } from './CreditCoin';
export { CreditCoinCrest } from './CreditCoinCrest';
export { CrestCreditIcon } from './CrestCreditIcon';
