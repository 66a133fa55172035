import { th as credits } from '../credits/texts/th';
import { th as description } from '../fields/description/texts/th';
import { th as validation } from '../fields/validation/texts/th';
import { th as gallery } from '../gallery/texts/th';
import { th as location } from '../location/texts/th';
import { th as navigator } from '../navigator/texts/th';
import { th as publishing } from '../publishing/texts/th';
import { th as descriptionStep } from '../steps/description/texts/th';
import { th as details } from '../steps/details/texts/th';
import { th as stepFields } from '../steps/fields/texts/th';
import { th as frame } from '../steps/frame/texts/th';
import { th as listingType } from '../steps/listing-type/texts/th';
import { th as price } from '../steps/price/texts/th';
import { th as saving } from '../steps/saving/texts/th';
import type { en } from './en';

export const th: Record<keyof typeof en, string> = {
  years_or_more: '{{year}} ปีขึ้นไป',
  ...description,
  ...frame,
  ...gallery,
  ...location,
  ...navigator,
  ...publishing,
  ...saving,
  ...validation,
  ...stepFields,
  ...listingType,
  ...details,
  ...price,
  ...descriptionStep,
  ...credits,
};
