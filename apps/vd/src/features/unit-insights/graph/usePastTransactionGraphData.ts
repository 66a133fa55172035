import { Newest } from '@core/lifecycle';
import { useEffect, useEffectEvent, useState } from 'react';
import { useProjectDetails } from '../details';
import { useHalden, useHaldenTransactionAggregation } from '../queries';
import { useRecovery } from '../queries/recovery';
import {
  IntentType,
  ScreenType,
  TransactionAggregationPeriodSg,
  TransactionTypeSg,
} from '../store/chartCodes';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { buildGraphMonths } from './buildGraphMonths';

const mostSizes = 6;
const period = TransactionAggregationPeriodSg.Last5Year;
const years = /^LAST_(\d+)_YEAR$/.exec(period)?.[1] ?? '';

/** Loads how homes of the chosen type went, size by size. For observing components. */
export function usePastTransactionGraphData() {
  const store = useUnitInsightsData();
  const { getUnitMetaData } = useHalden();
  const { getTransactionAggregationData } = useHaldenTransactionAggregation();
  const { projectId, postalCode } = useProjectDetails();
  const { intentType, projectInsightsBedBath } = store;
  const { bed, bath } = projectInsightsBedBath;
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>('loading');
  const [runs] = useState(() => new Newest());

  const isSale = intentType === IntentType.Sale;
  const homes = {
    propertyIdVando: projectId,
    bedrooms: bed,
    ...(isSale && bath && { bathrooms: Number(bath) }),
  };

  const fetchSizes = async () => {
    const { salesMetadataSG, rentalMetadataSG } = await getUnitMetaData(homes, intentType);
    return (isSale ? salesMetadataSG : rentalMetadataSG)?.metadata?.areaSqft ?? [];
  };

  /** One after the other. Nothing is shown of a graph of which a part has failed. */
  const fetchGraphData = async (isNewest = runs.begin()) => {
    const sizes = isSale ? store.salesAreaSqftMetaData : store.rentalAreaSqftMetaData;
    if (sizes.length === 0) return;
    const type = isSale ? TransactionTypeSg.Sales : TransactionTypeSg.Rentals;
    const trends = [];
    for (const size of sizes.slice(0, mostSizes)) {
      const { overallAggregation } = await getTransactionAggregationData(
        { ...homes, areaSqft: size },
        period,
        type,
        ScreenType.GraphScreen,
      );
      if (!isNewest()) return;
      trends.push({ size, trend: overallAggregation?.trend?.monthlyTrend ?? [] });
    }
    store.setGraphData(buildGraphMonths(trends));
  };

  const load = async () => {
    const isNewest = runs.begin();
    // What is there may be of other homes.
    store.setGraphData([]);
    setStatus('loading');
    if (!projectId) return setStatus('failed');
    try {
      const sizes = await fetchSizes();
      if (!isNewest()) return;
      if (isSale) store.setSalesAreaSqftMetaData(sizes);
      else store.setRentalAreaSqftMetaData(sizes);
      await fetchGraphData(isNewest);
      if (isNewest()) setStatus('shown');
    } catch {
      if (isNewest()) setStatus('failed');
    }
  };

  const loadAnew = useEffectEvent(() => {
    load();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them means other homes
  useEffect(() => loadAnew(), [projectId, postalCode, intentType, bed, bath]);
  useEffect(() => () => runs.forget(), [runs]);
  useRecovery(status === 'failed', load);

  useEffect(() => {
    store.setScreenType(ScreenType.GraphScreen);
    store.setYears(years);
  }, [store]);

  return { status, retry: load };
}
