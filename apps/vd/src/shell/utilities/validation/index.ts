export { validations } from './validations';
