export { ContactAction } from './ContactAction';
export type { ContactData } from './ContactData';
export { ContactInfo } from './ContactInfo';
export { ContactSheetProvider } from './ContactSheetProvider';
export { useMarkAsContacted } from './useMarkAsContacted';
export { useOpenChannel } from './useOpenChannel';
