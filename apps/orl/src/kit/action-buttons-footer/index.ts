export { ActionButtonsFooter } from './ActionButtonsFooter';
