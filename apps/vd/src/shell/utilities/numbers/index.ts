export { formatPrice } from './formatPrice';
export { Currency, getCountryCurrency } from './getCountryCurrency';
export { numberSeparatorFormatter, numberSeparatorFormatterV2 } from './numberSeparatorFormatter';
export { numberWithCommas } from './numberWithCommas';
export { replaceNumbers } from './replaceNumbers';
export { strip } from './strip';
