/** The register may hold several numbers of an agent, and a single one as a number. */
export const getFirstMobileNumber = (numbers: string | number) =>
  String(numbers).replace(/,.*/s, '').trim();

export const getMaskedMobile = (number: string) => `***** *${number.slice(-4)}`;

/** The digits of what was typed. */
export const sanitizeInput = (text: string, maxLength = 5) =>
  text.replace(/\D/g, '').slice(0, maxLength);
