import { Config } from '@core/env';

/** A build knows the contacts of its own market alone, so every market names them. */
const inEveryMarket = (contact: string) => ({ sg: contact, my: contact, id: contact, th: contact });

export const CustomerCareEmail = inEveryMarket(Config.SUPPORT_EMAIL);

/** The number of the WhatsApp chat with technical assistance. */
export const WHATSAPP_NUMBER_TECHNICAL_ASSISTANCE = inEveryMarket(
  Config.TECHNICAL_ASSISTANCE_PHONE,
);

/** Where agents get help by mail. */
export const getCustomerCareEmail = () => CustomerCareEmail[Config.COUNTRY];

/** Where agents get help by telephone. Some markets have a line of its own for general enquiries. */
export const getContactNumber = (isGeneralEnquiry = false) =>
  (isGeneralEnquiry && Config.GENERAL_ENQUIRIES_PHONE) || Config.SUPPORT_PHONE;
