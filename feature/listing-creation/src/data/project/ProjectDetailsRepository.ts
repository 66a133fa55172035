import { injects } from '@core/injection';
import type { ProjectDetails } from './ProjectDetails';
import { ProjectDetailsApi } from './ProjectDetailsApi';

export class ProjectDetailsRepository {
  constructor(private readonly api: ProjectDetailsApi) {}

  getProjectDetails(projectId: number | string, language = 'en') {
    const searchParams = { property_id: projectId, language };
    return this.api.get('v1/project', { searchParams }).json<ProjectDetails>();
  }
}
injects(ProjectDetailsRepository, [ProjectDetailsApi]);
