import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import * as inputs from '../../../draft/description/descriptionFields';
import { listingAtom } from '../../../draft/listingAtoms';
import type { Field } from '../../../kit/fields/Field';

type TextField = Field<string>;

const textOf = (
  name:
    | 'primaryHeadlineText'
    | 'secondaryHeadlineText'
    | 'primaryDescriptionText'
    | 'secondaryDescriptionText'
    | 'referenceNote',
) => atom((get) => get(listingAtom)?.[name]);

const headline = { permission: ListingEditPermissionsKey.Headline, title: 'headline' };
const description = {
  permission: ListingEditPermissionsKey.Description,
  title: 'listing_description',
};

/** The texts of the agent's own brand come first. */
export const textFields: Record<
  'headline' | 'description',
  { primary: TextField; secondary: TextField }
> = {
  headline: {
    primary: {
      ...headline,
      field: FieldName.PrimaryHeadlineText,
      testID: 'test-primary-headline',
      valueAtom: textOf('primaryHeadlineText'),
      input: [inputs.setPrimaryHeadlineActionAtom, inputs.setPrimaryHeadlineResultAtom],
      checkAtom: inputs.validatePrimaryHeadlineResultAtom,
    },
    secondary: {
      ...headline,
      field: FieldName.SecondaryHeadlineText,
      testID: 'test-secondary-headline',
      valueAtom: textOf('secondaryHeadlineText'),
      input: [inputs.setSecondaryHeadlineActionAtom, inputs.setSecondaryHeadlineResultAtom],
      checkAtom: inputs.validateSecondaryHeadlineResultAtom,
    },
  },
  description: {
    primary: {
      ...description,
      field: FieldName.PrimaryDescriptionText,
      testID: 'test-primary-description',
      valueAtom: textOf('primaryDescriptionText'),
      input: [inputs.setPrimaryDescriptionActionAtom, inputs.setPrimaryDescriptionResultAtom],
      checkAtom: inputs.validatePrimaryDescriptionResultAtom,
    },
    secondary: {
      ...description,
      field: FieldName.SecondaryDescriptionText,
      testID: 'test-secondary-description',
      valueAtom: textOf('secondaryDescriptionText'),
      input: [inputs.setSecondaryDescriptionActionAtom, inputs.setSecondaryDescriptionResultAtom],
      checkAtom: inputs.validateSecondaryDescriptionResultAtom,
    },
  },
};

export const referenceNoteField: TextField = {
  field: FieldName.ReferenceNote,
  permission: ListingEditPermissionsKey.ReferenceNote,
  title: 'reference_note',
  testID: 'test-reference-note',
  valueAtom: textOf('referenceNote'),
  input: [inputs.setReferenceNoteActionAtom, inputs.setReferenceNoteResultAtom],
  checkAtom: inputs.validateReferenceNoteResultAtom,
};

/** Has the texts of both portals stored and checked, also while the other one's tab is open. */
export const followedTextsAtom = atom((get) => {
  const { headline, description } = textFields;
  for (const { input, checkAtom } of [headline, description].flatMap(Object.values<TextField>)) {
    get(input[1]);
    if (checkAtom) get(checkAtom);
  }
});
