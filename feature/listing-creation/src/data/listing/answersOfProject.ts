import type { ListingCreationEntity } from '@core/local-database';
import type { ProjectAddress, ProjectDetails } from '../project/ProjectDetails';
import { streetOf } from './streetOf';

type Answers = Partial<ListingCreationEntity>;

const titleCodeMap: Partial<Record<number, string>> = { 1: 'I', 2: 'S', 3: 'M' };
/** Residential, commercial, industrial, agricultural. */
const LAND_TITLE_TYPE_MAPPING: Partial<Record<number, string>> = { 1: 'R', 2: 'C', 3: 'I', 4: 'A' };

/** What a draft takes over of a project. What its title says yields to what the agent has said. */
export function answersOfProject(project: ProjectDetails, address?: ProjectAddress, own?: Answers) {
  const { level1, level2, level3 } = address?.administrative_levels ?? {};
  const { titleType, landTitleType, bumiLot } = own ?? {};
  return {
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
  } satisfies { [Field in keyof Answers]: unknown };
}
