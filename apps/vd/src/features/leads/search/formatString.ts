import { capitalizeFirstLetter } from '@vd/base/utilities/text/letterCase';

/** "LISTING" becomes "Listing". */
export const formatString = (text: string) => capitalizeFirstLetter(text.toLowerCase());
