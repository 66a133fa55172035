export { Vendaro } from './Vendaro';
