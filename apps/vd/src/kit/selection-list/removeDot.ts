/** The text that a header shows for a title. */
export const removeDot = (title = '') => title.replaceAll('.', '');
