export { internationalNumber } from './internationalNumber';
