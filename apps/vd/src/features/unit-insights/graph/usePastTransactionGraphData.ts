import { useEffect } from 'react';
import { useProjectDetails } from '../details';
import { useHalden, useHaldenTransactionAggregation } from '../queries';
import { useLoad } from '../queries/useLoad';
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
  const fetchGraphData = async (sizes: readonly number[], isWanted: () => boolean) => {
    const type = isSale ? TransactionTypeSg.Sales : TransactionTypeSg.Rentals;
    const trends = [];
    for (const size of sizes.slice(0, mostSizes)) {
      const { overallAggregation } = await getTransactionAggregationData(
        { ...homes, areaSqft: size },
        period,
        type,
        ScreenType.GraphScreen,
      );
      if (!isWanted()) return;
      trends.push({ size, trend: overallAggregation?.trend?.monthlyTrend ?? [] });
    }
    store.setGraphData(buildGraphMonths(trends));
  };

  const loading = useLoad(
    async (isWanted) => {
      // What is there may be of other homes.
      store.setGraphData([]);
      if (!projectId) throw new Error('There is no project.');
      const sizes = await fetchSizes();
      if (!isWanted()) return;
      if (isSale) store.setSalesAreaSqftMetaData(sizes);
      else store.setRentalAreaSqftMetaData(sizes);
      await fetchGraphData(sizes, isWanted);
    },
    [postalCode, intentType, homes],
  );

  useEffect(() => {
    store.setScreenType(ScreenType.GraphScreen);
    store.setYears(years);
  }, [store]);

  return loading;
}
