import dayjs from 'dayjs';

/** Stands for a missing figure. */
export const NO_VALUE = '-';

/** The short form of the dashboard, as in 05/03/2024. */
export const formatDate = (date?: string | null) =>
  !date || date === NO_VALUE ? '--/--/--' : dayjs(date).format('DD/MM/YYYY');
