import { capitalizeFirstLetter } from './capitalizeFirstLetter';

/** The rest of each word keeps its case, so that "AI videos" becomes "AI Videos". */
export const capitalizeEveryWord = (text: string) => text.replace(/\S+/g, capitalizeFirstLetter);
