import { Config } from '@core/env';
import { NO_INTERNET_ERROR } from '@vd/base/constants/requests';
import { agentInsightsUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { UnitValuation, ValuationEstimate } from '../store/records';

export interface UnitEstimateInput {
  postcode?: string;
  property_area_sqft: number;
  property_type?: string;
  property_type_group?: string;
  projectId?: number | string;
  num_of_bedrooms?: number;
  floor_num?: string;
  unit_num?: string;
  building_num?: string;
  flat_type?: string;
  tenure_type?: string;
  project_name?: string;
}

const comparables = 3;

function validate({ postcode, property_area_sqft: area, property_type }: UnitEstimateInput) {
  if (!postcode) throw new Error('Either postcode or unstructured_address is required');
  if (!(area > 0)) throw new Error('property_area_sqft must be a positive number');
  if (!property_type) throw new Error('property_type is required');
}

/** What has no value is left out. */
const buildValuationUnitEstimateRequestData = (input: UnitEstimateInput) => ({
  property_area_sqft: input.property_area_sqft,
  projectId: input.projectId,
  propertyType: input.property_type?.toLowerCase(),
  postcode: input.postcode,
  bedrooms: input.num_of_bedrooms,
  floorNum: input.floor_num || undefined,
  flat_type: input.flat_type || undefined,
  tenure_type: input.tenure_type?.toUpperCase() || undefined,
  projectName: input.project_name?.toUpperCase() || undefined,
  property_type_group: input.property_type_group?.toUpperCase() || undefined,
  unitNum: input.unit_num || undefined,
  building_num: input.building_num || undefined,
  num_comparables: comparables,
});

/** The question for estimates, in the market and the language of the agent. */
export const valuationPath = (path: string, locale: string) =>
  `${path}?${new URLSearchParams({ region: Config.COUNTRY, locale })}`;

/** Asks what a unit is worth. */
export const ValuationUnitEstimateService = {
  buildValuationUnitEstimateRequestData,

  async getValuationUnitEstimate(input: UnitEstimateInput, locale: string) {
    try {
      validate(input);
      const baseUrl = agentInsightsUrl(locale);
      if (!baseUrl) throw new Error('ESTIVO_URL configuration is missing or invalid');
      return await NetworkService.post<UnitValuation>(
        valuationPath('/valuation-unit-estimate', locale),
        { data: buildValuationUnitEstimateRequestData(input) },
        { headers: { 'Content-Type': 'application/json' } },
        baseUrl,
      );
    } catch (error) {
      if (error === NO_INTERNET_ERROR || NetworkService.isCancel(error)) throw error;
      const reason = error instanceof Error ? error.message : 'Unknown error occurred';
      throw new Error(`Estivo V4 API Error: ${reason}`);
    }
  },

  transformToValuationEstimate(results: UnitValuation, area: number): ValuationEstimate {
    const { valuation_info: valuation } = results;
    if (!valuation?.current_estivo) throw new Error('The unit was not valued.');
    const minPrice = valuation.current_estivo_range_lower_limit;
    const maxPrice = valuation.current_estivo_range_upper_limit;
    return {
      minPrice,
      maxPrice,
      minPsf: minPrice && Math.round(minPrice / area),
      maxPsf: maxPrice && Math.round(maxPrice / area),
      currentPrice: valuation.current_estivo,
      currentPsf: valuation.current_estivo_psf,
      confidence_score: valuation.current_estivo_confidence_score,
      results,
    };
  },
};
