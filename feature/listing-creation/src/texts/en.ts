export const en = { years_or_more: '{{year}} years or more' };
