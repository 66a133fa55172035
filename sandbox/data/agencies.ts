/*
 * Gives each world its own list of three agencies, built on first use.
 */
import { shared } from '../World';

export const agenciesOf = shared(() => [
  { id: 31, name: 'Harbour & Hill Realty', ceaLicenseNo: 'L3009999Z' },
  { id: 32, name: 'Blue Door Properties', ceaLicenseNo: 'L3008888Y' },
  { id: 33, name: 'Northstar Homes', ceaLicenseNo: 'L3007777X' },
]);
