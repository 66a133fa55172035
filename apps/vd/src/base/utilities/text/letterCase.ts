/** The rest of each word keeps its case, so that "AI videos" becomes "AI Videos". */
export const capitalizeEveryWord = (text: string) => text.replace(/\S+/g, capitalizeFirstLetter);

export const capitalizeFirstLetter = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** For names that the services write in capitals: "ORCHARD ROAD" becomes "Orchard Road". */
export const toTitleCase = (text: string) => capitalizeEveryWord(text.toLowerCase());
