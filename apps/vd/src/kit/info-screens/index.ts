export { GenericInfoContentScreen } from './GenericInfoContentScreen';
export { InfoScreen } from './InfoScreen';
