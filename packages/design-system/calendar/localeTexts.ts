export const localeDate = (date?: Date) => (date ? new Intl.DateTimeFormat().format(date) : '');

/**
 * How the device writes a date, in letters: "dd/mm/yyyy". Read off a written date, as the iPhone's
 * engine does not tell a date's parts.
 */
export const localePattern = () =>
  localeDate(new Date(2033, 10, 22))
    .replace('22', 'dd')
    .replace('11', 'mm')
    .replace(/\d+/, 'yyyy');
