/*
 * Builds the setters for the lister's contact details, each from the answer's field, the name of
 * the update and a function that cleans the text first. Blank or missing text becomes null, so an
 * emptied field is stored as no value and not as an empty string.
 */
import { readingSetterOf } from './state/setterOf';

/** Keyboards add blanks, with which no registry finds a licence. */
const trimmed = (text?: string | null) => text?.trim() || null;

export const SetListerNameUseCase = readingSetterOf('name', 'updateListerName', trimmed);
export const SetListerMobileUseCase = readingSetterOf('mobile', 'updateListerMobile', trimmed);
export const SetListerPhoneUseCase = readingSetterOf('phone', 'updateListerPhone', trimmed);
export const SetListerLineIdUseCase = readingSetterOf('lineId', 'updateListerLineId', trimmed);
export const SetListerLicenseUseCase = readingSetterOf('license', 'updateListerLicense', trimmed);

/** The agent enters one address a line. */
const addressesOf = (lines?: string | null) =>
  lines
    ?.split('\n')
    .map((line) => line.trim())
    .filter(Boolean)
    .join(',') || null;
export const SetListerEmailUseCase = readingSetterOf('email', 'updateListerEmail', addressesOf);
