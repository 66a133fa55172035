import { capitalizeFirstLetter } from '@vd/shell/utilities/text';

/** "LISTING" becomes "Listing". */
export const formatString = (text: string) => capitalizeFirstLetter(text.toLowerCase());
