import { useProjectDetails } from '../details/useProjectDetails';
import { useUnitDetails } from '../details/useUnitDetails';
import { hundredAround } from '../past-transactions/useTransactionFilters';
import { IntentType } from '../store/chartCodes';
import { InsightType } from '../store/InsightType';
import { PropertyType } from '../store/transactionCodes';
import { useUnitInsightsData } from '../store/UnitInsightsData';

/** Which homes are like the unit, or like those chosen of the project. For observing components. */
export function useAlikeHomes(intent: IntentType) {
  const { insightType, projectInsightsBedBath } = useUnitInsightsData();
  const project = useProjectDetails();
  const unit = useUnitDetails();
  const isProject = insightType === InsightType.Project;
  const type = (isProject ? project : unit).propertyTypeEnum ?? '';
  const propertyTypeEnum = type.toUpperCase().replace(/[ -]/g, '_');
  const isRentedUnit = !isProject && intent === IntentType.Rent && Boolean(unit.areaSqft);
  return {
    isPropertyTypeHDB: propertyTypeEnum === PropertyType.Hdb,
    filters: {
      propertyTypeEnum,
      bedrooms: (isProject && projectInsightsBedBath.bed) || unit.bedrooms,
      ...(isRentedUnit && { areaSqft: hundredAround(unit.areaSqft) }),
    },
  };
}

/** Built at about the same time. */
export function completionAround(completionYear?: number | string) {
  const year = Number(completionYear);
  return year ? { gte: year - 5, lte: year + 5 } : undefined;
}
