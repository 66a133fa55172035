import { capitalizeEveryWord } from './capitalizeEveryWord';

/** For names that the services write in capitals: "ORCHARD ROAD" becomes "Orchard Road". */
export const toTitleCase = (text: string) => capitalizeEveryWord(text.toLowerCase());
