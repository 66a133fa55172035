import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { DataSourceLink } from '../DataSourceLink';
import { ProjectFilterBar } from '../filtering/FilterBar';
import { placeText } from '../formatting';
import { KelpioLayout } from '../layout/KelpioLayout';
import { KelpioTabs } from '../search/KelpioTabs';
import { SortControl } from '../sorting/SortControl';
import { useProjectSorting } from '../sorting/useSorting';
import {
  chooseBuildingCategoryActionAtom,
  commonFiltersAtom,
  marketShareResultAtom,
  projectFiltersAtom,
  projectPageAtom,
  useQuery,
} from '../state';
import { useFormatters } from '../useFormatters';
import { usePeriodText } from '../usePeriodText';
import { useTexts } from '../useTexts';
import { BuildingCategory, categoryLabelKey } from '../vocabulary/filterChoices';
import { propertyTypeMap } from '../vocabulary/propertyTypes';
import { Projects } from './Projects';

/** The projects of a place, by how many of their units were sold. */
export function KelpioProject() {
  const { spacing } = useTessel();
  const t = useTexts();
  const { formatCount } = useFormatters();
  const common = useAtomValue(commonFiltersAtom);
  const period = usePeriodText(useAtomValue(projectFiltersAtom));
  const { data, isLoading, error } = useQuery(marketShareResultAtom);
  const retry = useSetAtom(marketShareResultAtom);
  const [page, changePage] = useAtom(projectPageAtom);
  const { totalTransactionsCount: sales = 0, uniqueValuesCount: projects = 0 } = data ?? {};

  return (
    <KelpioLayout subject={[common.sector, common.state, common.city, page].join()}>
      <View style={{ gap: spacing('x4') }}>
        <View style={{ gap: spacing('x1'), paddingHorizontal: spacing('x4') }}>
          <Text typography="title/s" role="heading">
            {placeText(common.city, common.state) || t('projects.everywhere')}
          </Text>
          <Text typography="body/s" color="text/active/secondary">
            {period}
          </Text>
          {data && (
            <Text typography="label/s">
              {[
                t('projects.count', { count: projects, number: formatCount(projects) }),
                t('table.transactions', { count: sales, number: formatCount(sales) }),
              ].join(' · ')}
            </Text>
          )}
        </View>
        <ProjectFilterBar />
        <ProjectTabs />
        <Projects
          data={data?.results ?? []}
          isLoading={isLoading}
          error={error}
          pageInfo={data?.pageInfo}
          onPageChange={changePage}
          onRetry={retry}
        />
      </View>
    </KelpioLayout>
  );
}

/** The projects with land of their own, those without, or all; and in which order. */
function ProjectTabs() {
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
