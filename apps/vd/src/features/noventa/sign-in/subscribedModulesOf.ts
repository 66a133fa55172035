import type { DateValue } from '../content/dates';

export interface Product {
  countryCode: string;
  productId: string;
  productName: string;
  productModules?: {
    name: string;
    startDate: DateValue;
    endDate: DateValue;
    status: string;
    /** Begins with "/". */
    takeMeTherePath: string;
  }[];
}

export interface SubscribedModule {
  id: string;
  title: string;
  startDate: DateValue;
  endDate: DateValue;
  /** Its path on the site of the product. */
  link: string;
}

/** The modules that an agent holds in Singapore, each once. */
export function subscribedModulesOf(products: readonly Product[]): SubscribedModule[] {
  const held = products
    // Without a name, nothing leads to the product.
    .filter(({ countryCode, productName }) => countryCode === 'SG' && productName)
    .flatMap(({ productId, productName, countryCode, productModules = [] }) =>
      productModules
        .filter(({ status }) => status !== 'EXPIRED')
        .map(({ name, startDate, endDate, takeMeTherePath }) => ({
          id: [productId, name, endDate].join('-'),
          title: name,
          startDate,
          endDate,
          // The site writes a dash for the first blank alone.
          link: `/${productName.toLowerCase().replace(' ', '-')}/${countryCode.toLowerCase()}${takeMeTherePath}`,
        })),
    );
  return [...new Map(held.map((module) => [module.id, module])).values()];
}
