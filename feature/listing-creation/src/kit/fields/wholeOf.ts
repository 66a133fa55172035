/** The digits of a typed whole number. Decimals, as the cents of a pasted price, are dropped with their point. */
export const wholeOf = (typed: string) => typed.replace(/\..*/, '').replace(/\D/g, '');
