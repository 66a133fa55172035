import type { ListingCreationEntity } from '@core/local-database';
import type { FieldsVisibility } from '../../base/FieldsVisibility';
import type { ServiceListing } from '../listings-wrapper/ServiceListing';
import type { Answers } from './answersOf';
import type { Say } from './commonSections';

const type = 'alternative';

/** The ways to reach the lister, in the order in which they are sent. */
const contactFields = {
  mobile: 'listerMobile',
  phone: 'listerPhone',
  email: 'listerEmail',
  line: 'listerLineId',
} as const;
type ContactType = keyof typeof contactFields;
const contactTypes = Object.keys(contactFields) as ContactType[];

/** Whom to contact in place of the agent, as far as the step asks for it. */
export function listerSection(draft: Answers, visibility: FieldsVisibility, say: Say) {
  const { isContactInformationVisible, isLicenseVisible, isLINEVisible } = visibility;
  if (!isContactInformationVisible) return undefined;

  const contacts = contactTypes.flatMap((contact) => {
    const field = contactFields[contact];
    const isAsked = contact !== 'line' || isLINEVisible;
    const value = isAsked && say(true, draft[field], field);
    return value ? { type: contact, value } : [];
  });
  // In Thailand a company may leave the contacts out: buyers reach the agent then.
  if (!draft.listerName && contacts.length === 0) return say(true, undefined, 'listerName');
  const lister = {
    name: say(true, draft.listerName, 'listerName'),
    license: isLicenseVisible ? say(true, draft.listerLicense, 'listerLicense') : undefined,
    contacts,
  };
  return { type, metaByType: { [type]: lister } };
}

type Lister = Pick<ServiceListing, 'lister'>;

const listerOf = ({ lister }: Lister) => lister?.metaByType?.[lister.type];

export const getListerContact = (listing: Lister, contact: string) =>
  listerOf(listing)?.contacts?.find((one) => one.type === contact)?.value;

export const listerAnswers = (listing: Lister): Partial<ListingCreationEntity> => ({
  listerName: listerOf(listing)?.name,
  listerLicense: listerOf(listing)?.license,
  ...Object.fromEntries(
    contactTypes.map((contact) => [contactFields[contact], getListerContact(listing, contact)]),
  ),
});
