/** Makes an id of a name that is shown. */
export const removeSpaces = (text?: string) => text?.replaceAll(' ', '');
