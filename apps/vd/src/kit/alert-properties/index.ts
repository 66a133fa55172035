export { getAlertProperties } from './getAlertProperties';
