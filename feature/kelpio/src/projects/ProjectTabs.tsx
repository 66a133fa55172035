import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { DataSourceLink } from '../DataSourceLink';
import { KelpioTabs } from '../search/KelpioTabs';
import { SortControl } from '../sorting/SortControl';
import { useProjectSorting } from '../sorting/useSorting';
import { chooseBuildingCategoryActionAtom, commonFiltersAtom, projectFiltersAtom } from '../state';
import { useTexts } from '../useTexts';
import { BuildingCategory, categoryLabelKey, propertyTypeMap } from '../vocabulary';

/** The projects with land of their own, those without, or all; and in which order. */
export function ProjectTabs() {
  const { spacing } = useTessel();
  const t = useTexts();
  const { sector } = useAtomValue(commonFiltersAtom);
  const { buildingCategory } = useAtomValue(projectFiltersAtom);
  const choose = useSetAtom(chooseBuildingCategoryActionAtom);
  const hasBoth = propertyTypeMap[sector]['NON-LANDED'].length > 0;
  return (
    <View style={{ gap: spacing('x3'), paddingHorizontal: spacing('x4') }}>
      {hasBoth && (
        <KelpioTabs
          items={Object.values(BuildingCategory).map((id) => ({
            id,
            label: t(categoryLabelKey(id)),
          }))}
          selectedId={buildingCategory}
          onSelect={choose}
        />
      )}
      <View style={[styles.line, { gap: spacing('x3') }]}>
        <DataSourceLink />
        <SortControl {...useProjectSorting()} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
