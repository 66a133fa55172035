import { crashReporter } from '@platform/crash-reports';
import { NO_INTERNET_ERROR } from '@vd/base/constants/requests';
import { agentInsightsUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import { useStore } from '@vd/domain/useStore';
import { useEffect, useEffectEvent, useState } from 'react';
import { useUnitDetails } from '../details/useUnitDetails';
import { useRecovery } from '../queries/recovery';
import type { Transaction, ValuationEstimate } from '../store/records';
import { type UnitInsightsData, unitInsightsDataOf } from '../store/UnitInsightsData';
import {
  ValuationEstimateRequestType,
  ValuationEstimateValuationType,
} from '../store/valuationCodes';
import { mapTenureType, type ValuationRequest } from './ValuationRequest';
import {
  type UnitEstimateInput,
  ValuationUnitEstimateService,
  valuationPath,
} from './ValuationUnitEstimateService';

const usualArea = 1000;

interface Valuation {
  data: ValuationEstimate | null;
  loading: boolean;
  error: unknown;
}

const unknown: Valuation = { data: null, loading: false, error: null };

const projectBodyOf = ({ bathrooms, ...request }: ValuationRequest) => ({
  ...request,
  projectName: request.projectName || undefined,
  tenure_type: request.tenure_type || undefined,
  valuationType: ValuationEstimateValuationType.Psf,
  bathrooms: Number(bathrooms) > 0 ? bathrooms : undefined,
  floorNum: request.floorNum || undefined,
  unitNum: request.unitNum || undefined,
  building_num: request.building_num || undefined,
});

/**
 * Has a unit or a project valued: anew for each new request object, when the agent tries again, and
 * after an outage. For observing components.
 */
export function useFetchValuationEstimate(request?: ValuationRequest, area?: number) {
  const app = useStore();
  const store = unitInsightsDataOf(app);
  const { locale } = app.appState;
  const { propertyTypeCode, tenureType } = useUnitDetails();
  const [valuation, setValuation] = useState<Valuation>({ ...unknown, loading: !!request });
  const [attempt, setAttempt] = useState(0);

  const valueUnit = useEffectEvent(async (wanted: ValuationRequest) => {
    const size = area || usualArea;
    const results = await ValuationUnitEstimateService.getValuationUnitEstimate(
      {
        postcode: wanted.postcode,
        property_area_sqft: size,
        property_type: wanted.propertyType?.toLowerCase(),
        property_type_group: propertyTypeCode,
        projectId: wanted.projectId,
        ...extractEnhancedUnitDetails(wanted, store, tenureType),
      },
      locale,
    );
    const estimate = ValuationUnitEstimateService.transformToValuationEstimate(results, size);
    return { estimate, save: () => store.setUnitValuationEstimates(estimate) };
  });

  const valueProject = useEffectEvent(async (wanted: ValuationRequest) => {
    const { valuationEstimates: estimates } = await NetworkService.post<{
      valuationEstimates?: ValuationEstimate[];
    }>(
      valuationPath('/valuation-estimate', locale),
      { data: projectBodyOf(wanted) },
      { headers: { 'Content-Type': 'application/json' }, ignoreAuth: false },
      agentInsightsUrl(locale),
    );
    const estimate = estimates?.find(({ areaSqft }) => areaSqft === area) ?? estimates?.[0] ?? null;
    return { estimate, save: () => estimates && store.setProjectValuationEstimates(estimates) };
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt asks again
  useEffect(() => {
    if (!request) return;
    const isUnit = request.requestType === ValuationEstimateRequestType.Unit;
    const setLoading = isUnit ? store.setUnitValuationLoading : store.setProjectValuationLoading;
    const setError = isUnit ? store.setUnitValuationError : store.setProjectValuationError;
    // An estimate that comes late would pass for one of the home that is open by then.
    let isWanted = true;
    setLoading(true);
    setValuation((now) => ({ ...now, loading: true, error: null }));
    (isUnit ? valueUnit : valueProject)(request).then(
      ({ estimate, save }) => {
        if (!isWanted) return;
        save();
        setLoading(false);
        setValuation({ data: estimate, loading: false, error: null });
      },
      (error) => {
        if (error !== NO_INTERNET_ERROR && !NetworkService.isCancel(error)) {
          crashReporter.captureException(error);
        }
        if (!isWanted) return;
        setError(error instanceof Error ? error.message : String(error));
        setValuation((now) => ({ ...now, loading: false, error }));
      },
    );
    return () => {
      isWanted = false;
      setLoading(false);
    };
  }, [request, store, attempt]);

  const retry = () => setAttempt((count) => count + 1);
  useRecovery(Boolean(valuation.error), retry);
  return { ...valuation, retry };
}

type Details = Omit<UnitEstimateInput, 'property_area_sqft'>;

const countOf = (value: unknown) => {
  const count = Number.parseInt(String(value ?? ''), 10);
  return count > 0 ? count : undefined;
};

/** What the records tell of the unit beyond what the request says. They differ by the kind of home. */
export function extractEnhancedUnitDetails(
  request: ValuationRequest,
  { unitDetails: unit = {}, projectDetails: project, haldenData }: UnitInsightsData,
  tenure?: string,
): Partial<Details> {
  const sale: Partial<Transaction> = haldenData?.salesTransactionsSG?.edges?.[0]?.node ?? {};
  const num_of_bedrooms = countOf(sale.bedrooms) ?? countOf(request.bedrooms);
  const shared = {
    num_of_bedrooms,
    building_num: request.building_num ?? sale.buildingNumber ?? unit.block,
    tenure_type: mapTenureType(tenure),
  };
  const floor_num = request.floorNum ?? sale.floor ?? unit.floor ?? sale.storey ?? unit.storey;
  const project_name = project?.name ?? sale.projectName;

  switch (request.propertyType?.toUpperCase()) {
    case 'HDB':
      return {
        ...shared,
        flat_type: sale.flatTypeName ?? unit.flatTypeName,
        floor_num: request.floorNum ?? sale.storey ?? sale.floor ?? unit.storey ?? unit.floor,
        project_name: project?.name ?? sale.hdbEstateName ?? sale.projectName,
      };
    case 'CONDO':
    case 'APT':
      return {
        ...shared,
        floor_num,
        unit_num: request.unitNum ?? sale.stack ?? unit.stack ?? sale.units?.toString(),
        project_name,
      };
    case 'LANDED':
      return { ...shared, floor_num, project_name };
    default:
      return { num_of_bedrooms };
  }
}
