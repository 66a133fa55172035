import { Config } from '@core/env';

const contact = { email: Config.SUPPORT_EMAIL, phone: Config.SUPPORT_PHONE };

/** Where agents get help. A build knows the contact of its own market alone. */
export const CUSTOMER_SUPPORT_CONTACTS = { sg: contact, my: contact, th: contact };
