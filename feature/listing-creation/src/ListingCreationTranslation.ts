import { translationOf } from '@core/i18n';
import { en } from './texts/en';
import { th } from './texts/th';

export const ListingCreationTranslation = translationOf('ListingCreation', en, th, {
  location_state_title: 'Province',
  location_city_title: 'District',
  location_choose_state_first: 'Choose the province first.',
});
