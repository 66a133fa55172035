/** The products by their types. A name is the same in every language. */
export const productNames = {
  boost: 'Boost',
  'boost-v2': 'Boost',
  lumeno: 'Lumeno',
  'ranked-lumeno': 'Lumeno',
  premium: 'Premium',
  zippon: 'Zippon',
  'zippon-pro': 'Zippon Pro',
};
export type ProductName = keyof typeof productNames;
