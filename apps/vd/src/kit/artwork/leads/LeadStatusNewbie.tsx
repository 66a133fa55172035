import { enlarged } from './enlarged';
import { IconLeadNew } from './IconLeadNew';

export const LeadStatusNewbie = enlarged(IconLeadNew);
