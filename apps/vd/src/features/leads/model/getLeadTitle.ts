import type { Enquirer } from './Lead';

// The table of every country's numbers is large: it is read when the first number is shown.
const phoneNumbers = (): typeof import('libphonenumber-js/min') => require('libphonenumber-js/min');

const internationalNumber = (mobile: string) =>
  phoneNumbers().parsePhoneNumberFromString(mobile)?.formatInternational() ?? mobile;

export const getLeadTitle = (enquirer: Enquirer) =>
  enquirer.consumerName ||
  enquirer.consumerEmail ||
  (enquirer.consumerMobile && internationalNumber(enquirer.consumerMobile)) ||
  enquirer.whatsappUsername ||
  undefined;
