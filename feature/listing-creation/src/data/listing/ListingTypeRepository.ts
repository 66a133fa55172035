import { injects } from '@core/injection';
import { ListingDao } from '@core/local-database';
import type { ProjectAddress, ProjectDetails } from '../project/ProjectDetails';
import { answersOfProject } from './answersOfProject';
import { cleared } from './cleared';
import { DraftRepository } from './DraftRepository';
import { answersOfCategory } from './dependentAnswers';

/** What kind of property and of listing a draft is. */
export class ListingTypeRepository extends DraftRepository {
  updatePropertyUnitType = this.writes('propertyUnitType');
  updateCompletionYear = this.writes('completionYear');
  updateDeveloperName = this.writes('developerName');
  updateReferenceNumber = this.writes('referenceNumber');
  updateReferenceNote = this.writes('referenceNote');
  updateCobroke = this.writes('cobroke');

  updatePropertyType(draftId: string, propertyType?: string | null, text?: string | null) {
    return this.write(draftId, { propertyType, projectPropertyTypeText: text });
  }

  updatePropertySubType(draftId: string, propertySubType?: string | null, text?: string | null) {
    return this.write(draftId, { propertySubType, projectPropertySubTypeText: text });
  }

  updateAuction(draftId: string, date?: Date | null, subType?: string | null) {
    return this.write(draftId, { datesAuction: date, listingTypeSubTypeCode: subType });
  }

  updateAvailable(draftId: string, date?: Date | null) {
    const tomorrow = new Date().setHours(24, 0, 0, 0);
    return this.write(draftId, {
      datesAvailable: date,
      unitDetailsIsAvailableNow: date && date.getTime() < tomorrow,
    });
  }

  updateLeaseCode(draftId: string, leaseCode?: string | null, text?: string | null) {
    return this.write(draftId, { leaseCode, leaseText: text });
  }

  updateCategoryType(draftId: string, category?: string | null) {
    return this.write(draftId, {
      ...cleared(...answersOfCategory),
      projectCategoryTypeCode: category,
      projectName: '',
      projectIsVerified: false,
      locationMaskUnitNumber: true,
      mediaIncluded: [],
      mediaExcluded: [],
    });
  }

  /**
   * Takes over what is known of a project. What its title says yields to the agent's own answer,
   * unless that was about another project.
   */
  updateProjectData(draftId: string, project: ProjectDetails, address?: ProjectAddress) {
    return this.dao.upsertListing(draftId, (draft) => {
      const isOther =
        draft.projectId !== null && String(draft.projectId) !== `${project.property_id}`;
      const answers = answersOfProject(project, address, isOther ? undefined : draft);
      Object.assign(draft, answers, { mediaIncluded: [], mediaExcluded: [] });
    });
  }
}
injects(ListingTypeRepository, [ListingDao], 'Singleton');
