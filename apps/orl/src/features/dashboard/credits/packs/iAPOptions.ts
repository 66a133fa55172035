import { Application } from '@orl/shell/application';

export interface CreditPackOption {
  /** Of the product in the app store. */
  id: string;
  title: string;
  subtitle: string;
  /** In Malaysian ringgit. */
  price: number;
}

const prefix = `asia.qlx.ios.apps.malaysia.pro${Application.isInternal ? '.internal' : ''}`;

const featuredCredits: CreditPackOption = {
  id: `${prefix}.featurecredits`,
  title: '13 Featured Credits',
  subtitle: 'MYR 299.90',
  price: 299.9,
};
const adCredits: CreditPackOption = {
  id: `${prefix}.adcredits`,
  title: '20 Ad Credits',
  subtitle: 'MYR 74.90',
  price: 74.9,
};
const totavoCredits: CreditPackOption = {
  id: `${prefix}.totavocredits`,
  title: '100 Totavo Credits',
  subtitle: 'MYR 619.90',
  price: 619.9,
};

interface Switches {
  isTVPEnabled?: boolean;
  isCreditFlattening?: boolean;
}

/** The packs of the credits that the agent can use. */
export function iAPOptions({ isTVPEnabled, isCreditFlattening }: Switches) {
  if (isTVPEnabled) return [totavoCredits];
  return isCreditFlattening ? [adCredits] : [featuredCredits, adCredits];
}
