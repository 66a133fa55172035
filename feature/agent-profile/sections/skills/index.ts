export { EditSkills } from './EditSkills';
export { EditSpecialisationsDetails } from './EditSpecialisationsDetails';
export { SkillsDetails } from './SkillsDetails';
export { SpecialisationsDetails } from './SpecialisationsDetails';
