export const NOVENTA = 'Noventa';
