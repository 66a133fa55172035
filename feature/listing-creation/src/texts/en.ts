import { en as description } from '../fields/description/texts/en';
import { en as validation } from '../fields/validation/texts/en';
import { en as frame } from '../steps/frame/texts/en';

export const en = {
  years_or_more: '{{year}} years or more',
  ...description,
  ...frame,
  ...validation,
};
