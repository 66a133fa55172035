import { th as description } from '../draft/description/texts/th';
import { th as validation } from '../draft/validation/texts/th';
import { th as stepFields } from '../kit/fields/texts/th';
import { th as frame } from '../kit/frame/texts/th';
import { th as descriptionStep } from '../steps/description/texts/th';
import { th as details } from '../steps/details/texts/th';
import { th as gallery } from '../steps/gallery/texts/th';
import { th as listingType } from '../steps/listing-type/texts/th';
import { th as location } from '../steps/location/texts/th';
import { th as price } from '../steps/price/texts/th';
import { th as publishing } from '../steps/publishing/texts/th';
import { th as credits } from '../wizard/credits/texts/th';
import { th as saving } from '../wizard/saving/texts/th';
import { th as navigator } from '../wizard/texts/th';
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
