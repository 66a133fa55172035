export { FormScrollView, type FormScrollViewRef } from './FormScrollView';
