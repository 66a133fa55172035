import { withDecimalPoint } from '@core/i18n';

const finite = (number: number) => (Number.isFinite(number) ? number : null);
/** The keypads of phones let agents group digits: "1,200". */
const ungrouped = (text?: string | null) => text?.replace(/[,\s]/g, '') ?? '';

/** The whole number with which a typed text begins: a fraction is dropped. */
export const integerOf = (text?: string | null) => finite(Number.parseInt(ungrouped(text), 10));
/** The number with which a typed text begins. */
export const numberOf = (text?: string | null) =>
  finite(Number.parseFloat(ungrouped(text && withDecimalPoint(text))));
