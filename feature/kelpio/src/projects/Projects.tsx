import { KelpioDataState } from '../data-state';
import type { MarketShare, MarketShareProject } from '../services';
import { ProjectItem } from './ProjectItem';
import { ProjectsPagination } from './ProjectsPagination';
import { useOpenProject } from './useOpenProject';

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
