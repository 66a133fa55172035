import { useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { View } from 'react-native';
import { RetryChoices } from '../RetryChoices';
import type { SalesMetadata } from '../services/answers';
import {
  commonFiltersAtom,
  projectBuildingTypesAtom,
  type Query,
  transactionBuildingTypesAtom,
} from '../state';
import { useTexts } from '../useTexts';
import {
  allTypesOf,
  BuildingCategory,
  type BuildingType,
  buildingTypeLabelKey,
  categoryLabelKey,
  categoryToLandedType,
} from '../vocabulary/filterChoices';
import { getAvailableBuildingTypes } from '../vocabulary/propertyTypes';
import { ChoiceChips } from './ChoiceChips';
import type { ControlProps } from './FilterSection';
import { useOffered } from './useOffered';

interface Building {
  buildingCategory: BuildingCategory;
  buildingType: BuildingType;
}

/** A category, then one of the types that were sold there. */
function BuildingTypeFilter({
  filters,
  onChange,
  typesAtom,
}: ControlProps<Building> & { typesAtom: Query<SalesMetadata> }) {
  const { spacing } = useTessel();
  const t = useTexts();
  const { sector } = useAtomValue(commonFiltersAtom);
  const { propertyTypeEnum } = useOffered(typesAtom);
  const { buildingCategory, buildingType } = filters;
  const landedType = categoryToLandedType[buildingCategory];
  const types = landedType && [
    allTypesOf[buildingCategory],
    ...getAvailableBuildingTypes(sector, landedType, propertyTypeEnum ?? []),
  ];
  return (
    <View style={{ gap: spacing('x4') }}>
      <ChoiceChips
        choices={Object.values(BuildingCategory).map((value) => ({
          value,
          label: t(categoryLabelKey(value)),
        }))}
        value={buildingCategory}
        onChange={(category) =>
          onChange({ buildingCategory: category, buildingType: allTypesOf[category] })
        }
      />
      {types && (
        <ChoiceChips
          choices={types.map((value) => ({ value, label: t(buildingTypeLabelKey(value)) }))}
          value={buildingType}
          onChange={(type) => onChange({ buildingType: type })}
        />
      )}
      {types && <RetryChoices query={typesAtom} />}
    </View>
  );
}

export const ProjectBuildingTypeFilter = (control: ControlProps<Building>) => (
  <BuildingTypeFilter {...control} typesAtom={projectBuildingTypesAtom} />
);
export const TransactionBuildingTypeFilter = (control: ControlProps<Building>) => (
  <BuildingTypeFilter {...control} typesAtom={transactionBuildingTypesAtom} />
);
