/** Groups every run of digits by thousands, also those behind a decimal point. */
export const numberWithCommas = (value: number | string) =>
  String(value).replace(/\B(?=(\d{3})+(?!\d))/g, ',');
