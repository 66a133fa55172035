import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { TOWNSHIP_VALUE_OTHER } from '../../../data/places/map';
import { fieldVisibiltyFamily } from '../../../draft/state';
import { townshipTextAtom } from '../state/address';
import { townshipAtom, townshipUIAtom } from '../state/places';
import * as issue from './issueAtoms';

const alwaysAtom = atom(true);
/** Some places lie in no township, as the agent or the project says. */
const isInTownshipAtom = atom((get) => {
  const { isFieldVisible, isProjectVerified, isListingInTownship, value } = get(townshipUIAtom);
  return isFieldVisible && !isListingInTownship && (!isProjectVerified || Boolean(value));
});

/** What a report must say: its value, whether that is missing, and whether the market has such a thing. */
const fields = {
  issueType: [issue.issueModalIssueTypeAtom, issue.issueModalIssueTypeErrorAtom, alwaysAtom],
  state: [
    issue.issueModalStateAtom,
    issue.issueModalStateErrorAtom,
    fieldVisibiltyFamily(FieldName.State),
  ],
  city: [
    issue.issueModalCityAtom,
    issue.issueModalCityErrorAtom,
    fieldVisibiltyFamily(FieldName.City),
  ],
  township: [issue.issueModalTownshipAtom, issue.issueModalTownshipErrorAtom, isInTownshipAtom],
  postalCode: [issue.issueModalPostalCodeAtom, issue.issueModalPostalCodeErrorAtom, alwaysAtom],
  street: [issue.issueModalStreetAtom, issue.issueModalStreetErrorAtom, alwaysAtom],
} as const;
type IssueField = keyof typeof fields;
const names = Object.keys(fields) as IssueField[];

/** A field as the form shows it. What is entered is no longer missing. */
const fieldAtomOf = (name: IssueField) => {
  const [valueAtom, errorAtom, isAskedAtom] = fields[name];
  return atom(
    (get) => ({ value: get(valueAtom), hasError: get(errorAtom), isAsked: get(isAskedAtom) }),
    (_get, set, value: string) => {
      set(valueAtom, value);
      set(errorAtom, false);
    },
  );
};
export const issueFieldAtoms = {
  issueType: fieldAtomOf('issueType'),
  state: fieldAtomOf('state'),
  city: fieldAtomOf('city'),
  township: fieldAtomOf('township'),
  postalCode: fieldAtomOf('postalCode'),
  street: fieldAtomOf('street'),
};

/** Begins a report with what the draft says of the place. */
export const openIssueActionAtom = atom(null, (get, set) => {
  const form = get(issue.locationIssueFormUIAtom);
  const isTyped = get(townshipAtom).value === TOWNSHIP_VALUE_OTHER.id;
  const township = isTyped ? get(townshipTextAtom).value : form.township;
  const draft = { ...form, township, issueType: '' };
  for (const name of names) set(issueFieldAtoms[name], draft[name] ?? '');
  set(issue.issueModalRemarksAtom, '');
});

/** Sends the report, unless something is missing. Resolves with the outcome, if there is one. */
export const sendIssueActionAtom = atom(null, (get, set) => {
  const asked = names.filter((name) => get(issueFieldAtoms[name]).isAsked);
  for (const name of asked) set(fields[name][1], !get(fields[name][0]).trim());
  if (asked.some((name) => get(fields[name][1]))) return undefined;

  const answers = Object.fromEntries(asked.map((name) => [name, get(fields[name][0]).trim()]));
  const state = get(issue.issueModalStateOptionsAtom).find(({ id }) => id === answers.state);
  return set(issue.submitBuildingRequestActionAtom, {
    ...answers,
    ...(state && { state: state.name }),
    remarks: get(issue.issueModalRemarksAtom).trim(),
    location: get(issue.locationIssueFormUIAtom).location ?? undefined,
  });
});
