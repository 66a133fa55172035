import { BuildProfile, marketOf } from '@core/env';
import { FieldName } from '@core/local-database';
import { succeededOr } from '@core/result';
import { atom } from 'jotai';
import { steadyAtom } from '../../base/steadyAtom';
import { listingAtom } from '../listingAtoms';
import { currentUserResultAtom } from '../resultAtoms';
import { buildProfileAtom } from '../state/buildProfileAtom';
import { fieldVisibiltyFamily } from '../state/fieldVisibiltyFamily';
import { nextOf } from '../state/nextOf';
import { stepEventOf } from '../state/stepEventOf';
import { descriptionMinWordCount } from '../validation/ValidateDescriptionUseCase';
import { isCrossListedAtom } from './brandTabs';
import * as fields from './descriptionFields';

export const uiVisibilityAtom = atom((get) => {
  const shows = (name: FieldName) => get(fieldVisibiltyFamily(name));
  return {
    isReferenceNoteVisible: shows(FieldName.ReferenceNote),
    isPrimaryHeadlineVisible: shows(FieldName.PrimaryHeadlineText),
    isPrimaryDescriptionVisible: shows(FieldName.PrimaryDescriptionText),
    isSecondaryHeadlineVisible: shows(FieldName.SecondaryHeadlineText),
    isSecondaryDescriptionVisible: shows(FieldName.SecondaryDescriptionText),
  };
});

/** The step as its screen shows it. */
export const descriptionUIAtom = steadyAtom((get) => {
  const { listingId, remainingAttempts, totalAttempts } = get(listingAtom) ?? {};
  const buildProfile = get(buildProfileAtom);
  const market = marketOf(buildProfile);
  const user = succeededOr(get(currentUserResultAtom), undefined);
  return {
    buildProfile,
    attempts: remainingAttempts,
    totalAttempts,
    /** AI does not write Thai. */
    isAiGenerationVisible: market !== BuildProfile.Thailand,
    /** Where nobody has told how many attempts there are, as in Thailand, none is the last. */
    isAutoFillDisabled: totalAttempts != null && remainingAttempts === 0,
    descriptionMinWordCount,
    /** The first save has the texts for the other portal written from these. */
    isDisclaimerVisible:
      market === BuildProfile.Malaysia &&
      !listingId &&
      Boolean(user?.overlappedUserId) &&
      !get(isCrossListedAtom),
    ...get(uiVisibilityAtom),
  };
});

export const descriptionEventTrackingAtom = stepEventOf('select_description');

/** What must hold before the agent goes on. */
export const descriptionChecks = [
  fields.validatePrimaryHeadlineAction,
  fields.validateSecondaryHeadlineAction,
  fields.validatePrimaryDescriptionAction,
  fields.validateSecondaryDescriptionAction,
  fields.validateReferenceNoteAction,
];
export const [nextActionAtom, nextActionResultAtom] = nextOf(descriptionChecks);
