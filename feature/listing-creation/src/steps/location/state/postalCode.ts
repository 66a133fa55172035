import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { steadyAtom } from '../../../base/steadyAtom';
import { postalCodeOf } from '../../../data/project/postalCodeOf';
import { validatePostalCodeAction } from '../../../draft/checks/locationChecks';
import { projectDetailsAtom } from '../../../draft/projectAtoms';
import { buildProfileAtom, fieldVisibiltyFamily, inputOf } from '../../../draft/state';
import { answerAtomOf, isFilled } from './answers';
import { SetPostalCodeUseCase } from './locationSetters';
import { setPostalCodeSubject } from './subjects';

const storedCodeAtom = answerAtomOf(FieldName.PostalCode);
export const postalCodeAtom = steadyAtom((get) => ({
  ...get(storedCodeAtom),
  buildProfile: get(buildProfileAtom),
  isProjectLocationIdVisible: get(fieldVisibiltyFamily(FieldName.ProjectLocationId)),
}));

const addressesAtom = atom((get) => get(projectDetailsAtom)?.addresses ?? []);

/** The postal codes of the chosen project, each with its street. */
export const postalCodeOptionsAtom = atom((get) =>
  get(addressesAtom).map((address) => {
    const value = postalCodeOf(address, get(buildProfileAtom));
    const street = [address.street_no, address.street_name].filter(Boolean).join(' ');
    return { value, label: address.street_name ? `${value} (${street})` : value };
  }),
);

export const [setPostalCodeActionAtom, setPostalCodeResultAtom] = inputOf(
  SetPostalCodeUseCase,
  validatePostalCodeAction,
  {
    input: setPostalCodeSubject,
    isChecked: isFilled,
    add: (code, get) => ({
      address: code
        ? get(addressesAtom).find(
            (address) => postalCodeOf(address, get(buildProfileAtom)) === code,
          )
        : undefined,
    }),
  },
);
