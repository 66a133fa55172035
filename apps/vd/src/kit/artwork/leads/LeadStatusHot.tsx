import { enlarged } from './enlarged';
import { IconLeadHot } from './IconLeadHot';

export const LeadStatusHot = enlarged(IconLeadHot);
