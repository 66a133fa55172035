import { Divider } from '@tessel/divider';
import { Icon } from '@tessel/icon';
import { ChevronRightSmallOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { Pressable, StyleSheet, View } from 'react-native';
import { KelpioDataState } from '../data-state/KelpioDataState';
import { getPresetDates } from '../dates';
import { Facts } from '../Facts';
import { placeText, toTitleCase } from '../formatting';
import { Screen, useOpenScreen } from '../Screen';
import type { MarketShare, MarketShareProject } from '../services/answers';
import { openProjectActionAtom, projectFiltersAtom } from '../state';
import { useFormatters } from '../useFormatters';
import { usePropertyTypeTexts } from '../usePropertyTypeTexts';
import { useTexts } from '../useTexts';
import { TRNX_MIN_SEARCH_DATE } from '../vocabulary/constants';
import { DateRangePreset } from '../vocabulary/filterChoices';
import { ProjectsPagination } from './ProjectsPagination';

interface Props {
  data: MarketShareProject[];
  isLoading: boolean;
  error?: unknown;
  pageInfo?: MarketShare['pageInfo'];
  onPageChange: (page: number) => void;
  onRetry: () => void;
}

/** One page of the projects that match. */
export function Projects({ data, isLoading, error, pageInfo, onPageChange, onRetry }: Props) {
  const openProject = useOpenProject();
  const { page = 1, totalPages = 1 } = pageInfo ?? {};
  return (
    <KelpioDataState
      isLoading={isLoading}
      isEmpty={data.length === 0}
      error={error}
      onRetry={onRetry}
    >
      {data.map((project) => (
        <ProjectItem
          key={[project.state, project.city, project.project, project.landedType].join()}
          project={project}
          onPress={() => openProject(project)}
        />
      ))}
      {totalPages > 1 && (
        <ProjectsPagination
          currentPage={page}
          totalPages={totalPages}
          onPageChange={onPageChange}
        />
      )}
    </KelpioDataState>
  );
}

interface ProjectItemProps {
  project: MarketShareProject;
  onPress: () => void;
}

function ProjectItem({ project, onPress }: ProjectItemProps) {
  const { spacing } = useTessel();
  const t = useTexts();
  const { formatCount, formatCurrency } = useFormatters();
  const { transactionsCount, median, medianPsf, propertyType, cropType } = project;
  const types = usePropertyTypeTexts(cropType?.length ? cropType : propertyType);
  return (
    <Pressable role="button" onPress={onPress}>
      <View style={{ gap: spacing('x2'), padding: spacing('x4') }}>
        <View style={[styles.header, { gap: spacing('x3') }]}>
          <View style={styles.title}>
            <Text typography="label/m">{toTitleCase(project.project)}</Text>
            <Text typography="body/xs" color="text/active/secondary">
              {placeText(project.city, project.state)}
            </Text>
          </View>
          {median != null && <Text typography="label/m">{formatCurrency(median)}</Text>}
          <Icon icon={ChevronRightSmallOutline} />
        </View>
        <Facts
          facts={[
            transactionsCount != null &&
              t('table.transactions', {
                count: transactionsCount,
                number: formatCount(transactionsCount),
              }),
            medianPsf != null && t('table.card.psf', { price: formatCurrency(medianPsf) }),
            types,
          ]}
        />
      </View>
      <Divider />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});

/** Leads to the sales of a project, narrowed as the list was. */
function useOpenProject() {
  const openScreen = useOpenScreen();
  const openProject = useSetAtom(openProjectActionAtom);
  const { contractDateFrom, contractDateTo, ...filters } = useAtomValue(projectFiltersAtom);

  return ({ project, city, state, landedType, propertyType, cropType }: MarketShareProject) => {
    // All that the list can show is five years; of one project there is more.
    const [from, to] = getPresetDates(DateRangePreset.AllTime);
    const isAllTime = contractDateFrom === from && contractDateTo === to;
    openProject(
      {
        landedType,
        projectName: project,
        city,
        state,
        propertyType: propertyType ?? undefined,
        cropType: cropType ?? undefined,
        ...filters,
      },
      {
        contractDateFrom: isAllTime ? TRNX_MIN_SEARCH_DATE : contractDateFrom,
        contractDateTo,
      },
    );
    openScreen(Screen.Transactions);
  };
}
