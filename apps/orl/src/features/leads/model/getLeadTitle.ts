import type { Enquirer } from '@orl/domain/lead/Lead';
import { internationalNumber } from '@platform/phone-number';

/** What an enquirer is called: by name, or else by the way to reach them. */
export const getLeadTitle = (enquirer?: Enquirer | null) =>
  enquirer?.name ||
  enquirer?.email ||
  (enquirer?.mobile && internationalNumber(enquirer.mobile)) ||
  enquirer?.whatsappUsername ||
  undefined;
