import { NO_INTERNET_ERROR } from '@vd/shell/constants/requests';
import { agentInsightsUrl } from '@vd/shell/endpoints';
import { useStore } from '@vd/shell/hooks/useStore';
import { crashReporter } from '@vd/shell/logging';
import { NetworkService } from '@vd/shell/network';
import { useEffect, useEffectEvent, useState } from 'react';
import { useUnitDetails } from '../details';
import { useRecovery } from '../queries/recovery';
import type { ValuationEstimate } from '../store/records';
import { unitInsightsDataOf } from '../store/UnitInsightsData';
import {
  ValuationEstimateRequestType,
  ValuationEstimateValuationType,
} from '../store/valuationCodes';
import { extractEnhancedUnitDetails } from './extractEnhancedUnitDetails';
import type { ValuationRequest } from './ValuationRequest';
import { ValuationUnitEstimateService, valuationPath } from './ValuationUnitEstimateService';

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
  const [valuation, setValuation] = useState(unknown);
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
