import { enlarged } from './enlarged';
import { IconLeadWarm } from './IconLeadWarm';

export const LeadStatusWarm = enlarged(IconLeadWarm);
