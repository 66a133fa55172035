import { internationalNumber } from '@platform/phone-number';
import type { Enquirer } from './Lead';

export const getLeadTitle = (enquirer: Enquirer) =>
  enquirer.consumerName ||
  enquirer.consumerEmail ||
  (enquirer.consumerMobile && internationalNumber(enquirer.consumerMobile)) ||
  enquirer.whatsappUsername ||
  undefined;
