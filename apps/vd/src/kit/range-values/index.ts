export { formatTestId } from './formatTestId';
export { getThousandSeparator, isRangeInputValid, removeThousandFormat } from './rangeInput';
export {
  type Bound,
  getMaxTitle,
  getMaxValue,
  getMinMaxText,
  getMinTitle,
  getMinValue,
  getRangeValue,
  getYearRangeValue,
  thousandSeparator,
} from './rangeTexts';
