import { en as credits } from '../credits/texts/en';
import { en as description } from '../fields/description/texts/en';
import { en as validation } from '../fields/validation/texts/en';
import { en as gallery } from '../gallery/texts/en';
import { en as location } from '../location/texts/en';
import { en as navigator } from '../navigator/texts/en';
import { en as publishing } from '../publishing/texts/en';
import { en as descriptionStep } from '../steps/description/texts/en';
import { en as details } from '../steps/details/texts/en';
import { en as stepFields } from '../steps/fields/texts/en';
import { en as frame } from '../steps/frame/texts/en';
import { en as listingType } from '../steps/listing-type/texts/en';
import { en as price } from '../steps/price/texts/en';
import { en as saving } from '../steps/saving/texts/en';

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
