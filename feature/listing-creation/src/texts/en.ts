import { en as description } from '../draft/description/texts/en';
import { en as validation } from '../draft/validation/texts/en';
import { en as stepFields } from '../kit/fields/texts/en';
import { en as frame } from '../kit/frame/texts/en';
import { en as descriptionStep } from '../steps/description/texts/en';
import { en as details } from '../steps/details/texts/en';
import { en as gallery } from '../steps/gallery/texts/en';
import { en as listingType } from '../steps/listing-type/texts/en';
import { en as location } from '../steps/location/texts/en';
import { en as price } from '../steps/price/texts/en';
import { en as publishing } from '../steps/publishing/texts/en';
import { en as credits } from '../wizard/credits/texts/en';
import { en as saving } from '../wizard/saving/texts/en';
import { en as navigator } from '../wizard/texts/en';

export const en = {
  years_or_more: '{{year}} years or more',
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
