import type { SupportedLocale } from '@vd/shell/constants/markets';
import type { RulesConfiguration } from './RulesConfiguration';

const rules: RulesConfiguration = {
  fieldsMap: {},
  validationMap: {},
  attributesMap: {},
  fieldGroupMap: {},
  location_fields: { default: '', existing_property: {}, new_property: { default: '' } },
  unit_details_fields: {},
};

/** The rules of the market, by language. */
export const rulesApiResponse: Record<SupportedLocale, () => RulesConfiguration> = {
  en: () => rules,
  th: () => rules,
};
