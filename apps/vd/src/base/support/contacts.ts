import { Config } from '@core/env';
import { CustomerCareEmail } from '@vd/base/constants/contacts';

/** Where agents get help by mail. */
export const getCustomerCareEmail = () => CustomerCareEmail[Config.COUNTRY];

/** Where agents get help by telephone. Some markets have a line of its own for general enquiries. */
export const getContactNumber = (isGeneralEnquiry = false) =>
  (isGeneralEnquiry && Config.GENERAL_ENQUIRIES_PHONE) || Config.SUPPORT_PHONE;
