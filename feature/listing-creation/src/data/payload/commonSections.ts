import { BuildProfile, type BuildProfileId } from '@core/env';
import { type FieldName, getFieldsConfig } from '@core/local-database';
import type { FieldsVisibility } from '../../base/FieldsVisibility';
import { isFieldVisible } from '../rules/isFieldVisible';
import { plain } from './answerForms';
import { type AnswerPlace, closablePlaces, openPlaces } from './answerPlaces';
import type { Answers } from './answersOf';
import { listerSection } from './lister';
import { nested } from './nested';

/** How an answer goes out: as it is, as null, or not at all. A field is named where it can be closed. */
export type Say = (isShown: boolean | undefined, answer: unknown, field?: FieldName) => unknown;

const subTypesWithLandTitle: Partial<Record<string, string[]>> = {
  C: ['BLAND', 'CLAND', 'ILAND', 'ALAND', 'RLAND'],
  R: ['BLAND', 'RLAND'],
};

/** Hours that say by themselves whether there is central air conditioning. */
const tellingAirconHours = ['24', '0', 'PNTS'];

export const TOWNSHIP_LEVEL = 700;
export const optionToBuy = { code: 'SALE', subTypeCode: 'OPT' };

export const isAuctioned = ({ auctionDateToggled, datesAuction }: Answers) =>
  auctionDateToggled ?? datesAuction !== undefined;

/** Without its currency sign; no fee is none. */
export function parkingFeeOf({ parkingFee = '' }: Answers) {
  const fee = Number(parkingFee.replace(/[^\d.]/g, ''));
  return fee ? String(fee) : undefined;
}

/** The sections of new and of changed listings that differ in nothing but how answers are said. */
export function commonSections(
  draft: Answers,
  visibility: FieldsVisibility,
  profile: BuildProfileId,
  say: Say,
) {
  const { projectCategoryTypeCode = '', propertySubType = '' } = draft;
  const hasLandTitle = subTypesWithLandTitle[projectCategoryTypeCode]?.includes(propertySubType);
  const isAsked = (field: FieldName) => isFieldVisible(field, draft, getFieldsConfig(profile));
  const flags: FieldsVisibility = {
    ...visibility,
    isAuctionVisible: visibility.isAuctionVisible && isAuctioned(draft),
    isLandTitleTypeVisible: visibility.isLandTitleTypeVisible && hasLandTitle,
    isPropertyUseVisible: visibility.isPropertyUseVisible && profile === BuildProfile.Singapore,
    // Asked after one answer to another question, and kept in the draft when that answer changes.
    isCeilingHeightVisible: isAsked('unitDetailsCeilingHeight'),
    isQuotaSprVisible: isAsked('unitDetailsQuotaSpr'),
  };

  const answersAt = (places: readonly AnswerPlace[], isClosable: boolean) =>
    places.map(([path, field, flag, form = plain]) => {
      const isShown = flag === undefined || flags[flag];
      return [
        path,
        say(isShown, form.write(draft[field]), isClosable ? field : undefined),
      ] as const;
    });
  const hours = draft.unitDetailsCentralAirconHours;
  const closable = tellingAirconHours.includes(hours ?? '')
    ? closablePlaces.filter(([, field]) => field !== 'unitDetailsCentralAircon')
    : closablePlaces;

  const lift = {
    cargo: say(true, draft.unitDetailsLiftCargo),
    totalPassenger: say(true, draft.unitDetailsLiftTotalPassenger),
    capacity: say(true, draft.unitDetailsLiftCapacity),
  };
  const isOpenToTenants =
    visibility.isTenantEligibilityVisible && draft.unitDetailsTenantEligibility;
  return nested([
    ['lister', listerSection(draft, visibility, say)],
    ...answersAt(openPlaces, false),
    ...answersAt(closable, true),
    ['unitDetails.lift', say(visibility.isLiftVisible, lift)],
    ['unitDetails.tenantEligibility', Boolean(isOpenToTenants)],
  ]);
}
