import { BuildProfile, type BuildProfileId } from '@core/env';
import type { ProjectAddress } from './ProjectDetails';

/** How many digits a postal code has. */
export const getPostalCodeMaxLength = (profile: BuildProfileId) =>
  profile === BuildProfile.Singapore ? 6 : 5;

/** The postal code of an address as the country writes it; empty where it has none. */
export const postalCodeOf = (address: ProjectAddress | undefined, profile: BuildProfileId) => {
  const code = String(address?.postal_code ?? '');
  return code ? code.padStart(getPostalCodeMaxLength(profile), '0') : '';
};
