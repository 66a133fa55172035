import { Config } from '@core/env';
import { dialable } from '@platform/external-apps/dialable';
import { EmailOutline, PhoneOutline, type TesselIcon } from '@tessel/icons';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import type { AccountManagerInfo } from '@vd/domain/entitlements/EntitlementEngine';
import { CUSTOMER_SUPPORT_CONTACTS } from './customerSupportContacts';

interface ContactMethod {
  id: 'phone_number' | 'email';
  /** The number or address as it is shown. */
  label: string;
  icon: TesselIcon;
  href?: string;
}

/** Whom an agent turns to, and how. */
export interface ContactCard {
  headerTitle: string;
  description: string;
  contactInfo: { title: string; description: string; contactMethods: ContactMethod[] };
  /** Shown when a number or address was copied. */
  toastText: string;
}

const phone = (label: string): ContactMethod => ({
  id: 'phone_number',
  label,
  icon: PhoneOutline,
  href: `tel:${dialable(label)}`,
});

const mail = (label: string): ContactMethod => ({
  id: 'email',
  label,
  icon: EmailOutline,
  href: `mailto:${label}`,
});

/** The agent's account manager, or the customer support of the market. */
export function getContactInfo(
  formatMessage: FormatMessage,
  isCustomerSupport: boolean,
  accountManager: AccountManagerInfo = {},
): ContactCard {
  const text = (id: string) => formatMessage({ id });
  const support = CUSTOMER_SUPPORT_CONTACTS[Config.COUNTRY];
  const who = isCustomerSupport ? 'common.customer_support' : 'common.account_manager';
  const contact = isCustomerSupport
    ? { name: text('common.customer_care'), mobile: support.phone, email: support.email }
    : accountManager;

  return {
    headerTitle: text(who),
    description: text(`${who}.description`),
    contactInfo: {
      title: contact.name ?? '',
      description: text('common.support.available.timings'),
      contactMethods: [
        ...(contact.mobile ? [phone(contact.mobile)] : []),
        ...(contact.email ? [mail(contact.email)] : []),
      ],
    },
    toastText: text('common.copied_to_clipboard'),
  };
}
