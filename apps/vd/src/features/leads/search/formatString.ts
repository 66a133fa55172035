import { capitalizeFirstLetter } from '@vd/base/utilities/text/capitalizeFirstLetter';

/** "LISTING" becomes "Listing". */
export const formatString = (text: string) => capitalizeFirstLetter(text.toLowerCase());
