export { ACoinCrest } from './ACoinCrest';
export { CreditCoinCrest } from './CreditCoinCrest';
