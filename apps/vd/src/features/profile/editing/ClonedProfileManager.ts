import type { ContactInformation, ProfileData } from '@vd/domain/account/ProfileData';
import { makeAutoObservable, observableRef } from 'mobx';

type Change = (profile: ProfileData) => ProfileData;

const copyOf = (profile: ProfileData): ProfileData => JSON.parse(JSON.stringify(profile));

/** A copy of the profile that takes the agent's changes until they are saved. */
export class ClonedProfileManager {
  profile: ProfileData;
  readonly changes: Change[] = [];

  constructor(profile: ProfileData) {
    this.profile = copyOf(profile);
    makeAutoObservable(this, { profile: observableRef, changes: false }, { autoBind: true });
  }

  /** Forgets all changes. */
  replace(profile: ProfileData) {
    this.changes.length = 0;
    this.profile = copyOf(profile);
  }

  /** Puts the changes, and nothing else of the older profile, over the newer one. */
  carryOverTo(profile: ProfileData) {
    this.profile = this.changes.reduce((changed, change) => change(changed), copyOf(profile));
  }

  get contact(): ContactInformation {
    return this.profile.webUser?.person?.contactInformation ?? {};
  }

  updateDescription(description = '') {
    this.change((profile) => ({ ...profile, description }));
  }

  updateJobTitle(jobTitle = '') {
    this.change((profile) => ({ ...profile, jobTitle }));
  }

  updateWebsite(website = '') {
    this.change((profile) => ({ ...profile, website }));
  }

  updateStreet(street1 = '', street2 = '') {
    this.updateContact({ street1, street2 });
  }

  updateCity(city = '') {
    this.updateContact({ city });
  }

  /** Its description comes with the next profile. */
  updateRegion(code = '') {
    this.updateContact({ region: { code, description: '' } });
  }

  updateAgency({ id, name, ceaLicenseNo }: NonNullable<ProfileData['agency']>) {
    this.change((profile) => ({ ...profile, agency: { id, name, ceaLicenseNo } }));
  }

  updatePostalCode(postcode?: string) {
    this.updateContact({ postcode });
  }

  updateFax(subscriberNumber = '') {
    this.updateContact({ fax: { subscriberNumber } });
  }

  private updateContact(changes: Partial<ContactInformation>) {
    this.change((profile) => {
      const { webUser } = profile;
      const contactInformation = { ...webUser?.person?.contactInformation, ...changes };
      const person = { ...webUser?.person, contactInformation };
      return { ...profile, webUser: { ...webUser, person } };
    });
  }

  private change(change: Change) {
    this.changes.push(change);
    this.profile = change(this.profile);
  }
}
