export { ContactAction } from './ContactAction';
export type { ContactData } from './ContactData';
export { ContactInfo } from './ContactInfo';
export { ContactSheetProvider } from './ContactSheetProvider';
export { useWhatsAppChat } from './useWhatsAppChat';
