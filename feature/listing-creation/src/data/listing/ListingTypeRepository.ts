import { injects } from '@core/injection';
import { ListingDao } from '@core/local-database';
import type { ProjectAddress, ProjectDetails } from '../project/ProjectDetails';
import { cleared } from './cleared';
import { DraftRepository } from './DraftRepository';
import { answersOfCategory } from './dependentAnswers';
import { streetOf } from './streetOf';

const titleCodeMap: Partial<Record<number, string>> = { 1: 'I', 2: 'S', 3: 'M' };
/** Residential, commercial, industrial, agricultural. */
const LAND_TITLE_TYPE_MAPPING: Partial<Record<number, string>> = { 1: 'R', 2: 'C', 3: 'I', 4: 'A' };
const untitled = cleared('titleType', 'landTitleType', 'bumiLot');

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
    const { level1, level2, level3 } = address?.administrative_levels ?? {};
    return this.dao.upsertListing(draftId, (draft) => {
      const isOther =
        draft.projectId !== null && String(draft.projectId) !== `${project.property_id}`;
      const { titleType, landTitleType, bumiLot } = isOther ? untitled : draft;
      Object.assign(draft, {
        state: level1?.code,
        stateText: level1?.name,
        city: level2?.code,
        township: level3?.code,
        townshipText: null,
        listingInTownship: false,
        ...streetOf(address),
        tenure: project.tenure_code,
        titleType: titleType || titleCodeMap[project.title_code?.code ?? 0],
        landTitleType: landTitleType || LAND_TITLE_TYPE_MAPPING[project.land_title_type?.code ?? 0],
        bumiLot: bumiLot && bumiLot !== 'null' ? bumiLot : String(project.bumi_discount ?? null),
        projectDerivedInfoTotalFloors: project.derived_info?.total_floors,
        developerName: project.developer?.name || project.developer_name,
        completionYear: project.completion_year && String(project.completion_year),
        projectName: project.name,
        propertyName: project.name,
        projectLegacyId: project.property_id,
        mediaIncluded: [],
        mediaExcluded: [],
      } satisfies Partial<typeof draft>);
    });
  }
}
injects(ListingTypeRepository, [ListingDao], 'Singleton');
