// The table of every country's numbers is large: it is read when the first number is shown.
const phoneNumbers = (): typeof import('libphonenumber-js/min') => require('libphonenumber-js/min');

/** A number as it is written abroad; one that cannot be read stays as it is. */
export const internationalNumber = (mobile: string) =>
  phoneNumbers().parsePhoneNumberFromString(mobile)?.formatInternational() ?? mobile;
