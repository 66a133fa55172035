const finite = (number: number) => (Number.isFinite(number) ? number : null);

/** The whole number with which a typed text begins: a fraction is dropped. */
export const integerOf = (text?: string | null) => finite(Number.parseInt(text ?? '', 10));
/** The number with which a typed text begins. */
export const numberOf = (text?: string | null) => finite(Number.parseFloat(text ?? ''));
