import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import * as checks from '../../../draft/checks/locationChecks';
import { listingAtom } from '../../../draft/listingAtoms';
import { optionsOf } from '../../../draft/locationReferences';
import { inputOf } from '../../../draft/state';
import { answerAtomOf } from './answers';
import * as setters from './locationSetters';
import { setHdbEstateSubject } from './subjects';

// Address
export const areaAtom = answerAtomOf(FieldName.Area);
export const [setAreaActionAtom, setAreaResultAtom] = inputOf(
  setters.SetAreaUseCase,
  checks.validateAreaAction,
);

export const streetAtom = answerAtomOf(FieldName.Street);
export const [setStreetActionAtom, setStreetResultAtom] = inputOf(
  setters.SetStreetUseCase,
  checks.validateStreetAction,
);

export const townshipTextAtom = answerAtomOf(FieldName.TownshipText);
export const [setTownshipTextActionAtom, setTownshipTextResultAtom] = inputOf(
  setters.SetTownshipTextUseCase,
  checks.validateTownshipTextAction,
);

/** True for a listing that lies in no township. */
export const listingInTownshipAtom = atom((get) => ({
  value: get(listingAtom)?.listingInTownship ?? false,
}));
export const [setListingInTownshipActionAtom, setListingInTownshipResultAtom] = inputOf(
  setters.SetListingInTownshipUseCase,
);

export const hdbEstateOptionsAtom = optionsOf('hdbEstates');
const storedEstateAtom = answerAtomOf(FieldName.HdbEstate);
export const hdbEstateAtom = atom((get) => {
  const { value: code, isFieldVisible } = get(storedEstateAtom);
  const option = get(hdbEstateOptionsAtom).find((estate) => estate.code === code);
  return { code, value: option?.description, isFieldVisible };
});
/** An estate that the list does not hold clears the answer. */
export const [setHdbEstateActionAtom, setHdbEstateResultAtom] = inputOf(
  setters.SetHdbEstateUseCase,
  checks.validateHdbEstateAction,
  {
    input: setHdbEstateSubject,
    add: (code, get) => ({
      hdbEstate: get(hdbEstateOptionsAtom).find((estate) => estate.code === code)?.code,
    }),
  },
);

export const googleMapsPlusCodeAtom = answerAtomOf(FieldName.GoogleMapsPlusCode);
export const [setGoogleMapsPlusCodeActionAtom, setGoogleMapsPlusCodeResultAtom] = inputOf(
  setters.SetGoogleMapsPlusCodeUseCase,
  checks.validateGoogleMapsPlusCodeAction,
);

// Names
export const locationAtom = atom((get) => ({ value: get(listingAtom)?.locationText }));
export const [setLocationActionAtom, setLocationResultAtom] = inputOf(
  setters.SetLocationTextUseCase,
);

export const propertyNameAtom = answerAtomOf(FieldName.PropertyName);
export const [setPropertyNameActionAtom, setPropertyNameResultAtom] = inputOf(
  setters.SetPropertyNameUseCase,
  checks.validatePropertyNameAction,
);

export const alternatePropertyNameAtom = answerAtomOf(FieldName.AlternatePropertyName);
export const [setAlternatePropertyNameActionAtom, setAlternatePropertyNameResultAtom] = inputOf(
  setters.SetAlternatePropertyNameUseCase,
  checks.validatePropertyNameAction,
);
