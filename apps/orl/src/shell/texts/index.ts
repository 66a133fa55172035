export { locale, type TextKey, t } from './t';
