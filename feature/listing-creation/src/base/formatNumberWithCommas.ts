/** A number as agents write it: 1,250,000. */
export const formatNumberWithCommas = (value: number) => value.toLocaleString('en');
