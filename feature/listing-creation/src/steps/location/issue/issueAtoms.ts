/*
 * Holds the state behind the report form: the answers, their error flags, the draft's view of the
 * place, the list of states and the request. The draft is only read here; its values are copied
 * into the answers when a report is opened, so editing a report does not change the listing.
 */
import { atomWithResult } from '@core/usecase';
import { atom } from 'jotai';
import { flowAtom, flowRequestAtoms } from '../../../base/flowAtom';
import { locationAtom, streetAtom } from '../state/address';
import { emptyPage, placesIn, retryPlacesAtom } from '../state/placeLists';
import { LoadStatesUseCase } from '../state/placeLoaders';
import { cityUIAtom, stateAtom, stateUIAtom, townshipUIAtom } from '../state/places';
import { postalCodeAtom } from '../state/postalCode';
import { SubmitBuildingRequestUseCase } from './SubmitBuildingRequestUseCase';

export const issueModalIssueTypeAtom = flowAtom('');
export const issueModalRemarksAtom = flowAtom('');
/**
 * Holds the id of a state, as the picker's options use it. The name replaces it only when the
 * report is sent.
 */
export const issueModalStateAtom = flowAtom('');
export const issueModalCityAtom = flowAtom('');
export const issueModalTownshipAtom = flowAtom('');
export const issueModalPostalCodeAtom = flowAtom('');
export const issueModalStreetAtom = flowAtom('');

/**
 * One flag for each answer that can be required; remarks have none. The flags are set on sending,
 * and each is cleared when its field is written.
 */
export const issueModalIssueTypeErrorAtom = flowAtom(false);
export const issueModalStateErrorAtom = flowAtom(false);
export const issueModalCityErrorAtom = flowAtom(false);
export const issueModalTownshipErrorAtom = flowAtom(false);
export const issueModalPostalCodeErrorAtom = flowAtom(false);
export const issueModalStreetErrorAtom = flowAtom(false);

/** What the draft says of the place now. */
export const locationIssueFormUIAtom = atom((get) => ({
  location: get(locationAtom).value,
  postalCode: get(postalCodeAtom).value,
  state: get(stateAtom).value,
  stateInitialValue: get(stateUIAtom).displayValue,
  city: get(cityUIAtom).displayValue,
  township: get(townshipUIAtom).displayValue,
  street: get(streetAtom).value,
}));

/** All states: a report may be about any of them. */
export const issueModalStatesResultAtom = atomWithResult(
  (invoke, get) => {
    // The value is not used, but reading it makes this atom depend on it, so a change there loads
    // the states again.
    get(retryPlacesAtom);
    return invoke(LoadStatesUseCase, {});
  },
  { initialValue: emptyPage },
);
export const issueModalStateOptionsAtom = placesIn(issueModalStatesResultAtom);

/**
 * The first atom starts a request, the second lets the form follow it, such as to see that it is
 * loading.
 */
export const [submitBuildingRequestActionAtom, submitBuildingRequestAtom] = flowRequestAtoms(
  (invoke, request: object) => invoke(SubmitBuildingRequestUseCase, request),
);
