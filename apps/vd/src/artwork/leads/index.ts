export { IconLeadHot } from './IconLeadHot';
export { IconLeadManagementCircle } from './IconLeadManagementCircle';
export { IconLeadNew } from './IconLeadNew';
export { IconLeadOld } from './IconLeadOld';
export { IconLeadSeller } from './IconLeadSeller';
export { IconLeadWarm } from './IconLeadWarm';
export { IconPerson } from './IconPerson';
export { NewLeadIndicator } from './NewLeadIndicator';
