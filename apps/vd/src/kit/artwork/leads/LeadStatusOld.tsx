import { enlarged } from './enlarged';
import { IconLeadOld } from './IconLeadOld';

export const LeadStatusOld = enlarged(IconLeadOld);
