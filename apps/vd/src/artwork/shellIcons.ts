// The shell's own vector icons, by the names under which screens draw them.
export { ACoinCrest } from './icons/ACoinCrest';
export { CreditCoinCrest } from './icons/CreditCoinCrest';
