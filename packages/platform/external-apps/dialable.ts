/**
 * Numbers are typed by people outside the app: a "#", "*", ";" or "," in one would change what is
 * dialled.
 */
export const dialable = (number: number | string) => String(number).replace(/[^\d+().-]/g, '');
